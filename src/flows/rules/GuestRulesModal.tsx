/*
 * Shows the guests' safety rules in a sheet opened by name, whose state and closing come from
 * `useNamedSheet`.
 */
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { useNamedSheet } from '../named-modals/useNamedSheet';
import { GuestRulesShared } from './GuestRulesShared';

export const GuestRulesModal = ({ onModalHide }: { onModalHide: () => void }) => (
  <InfoSheet {...useNamedSheet(onModalHide)} title="Safety rules for guests">
    <GuestRulesShared />
  </InfoSheet>
);
