import { InfoSheet } from '../info-modals/InfoSheet';
import { GuestRulesShared } from './GuestRulesShared';

export const GuestRulesModal = ({ onModalHide }: { onModalHide: () => void }) => (
  <InfoSheet title="Safety rules for guests" onModalHide={onModalHide}>
    <GuestRulesShared />
  </InfoSheet>
);
