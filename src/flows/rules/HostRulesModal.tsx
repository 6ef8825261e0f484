/*
 * Shows the hosts' safety rules in a sheet opened by name, with `onModalHide` handed on to
 * `useNamedSheet`.
 */
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { useNamedSheet } from '../named-modals/useNamedSheet';
import { HostRulesShared } from './HostRulesShared';

export const HostRulesModal = ({ onModalHide }: { onModalHide: () => void }) => (
  <InfoSheet {...useNamedSheet(onModalHide)} title="Safety rules for hosts">
    <HostRulesShared />
  </InfoSheet>
);
