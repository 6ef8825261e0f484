import { InfoSheet } from '../info-modals/InfoSheet';
import { HostRulesShared } from './HostRulesShared';

export const HostRulesModal = ({ onModalHide }: { onModalHide: () => void }) => (
  <InfoSheet title="Safety rules for hosts" onModalHide={onModalHide}>
    <HostRulesShared />
  </InfoSheet>
);
