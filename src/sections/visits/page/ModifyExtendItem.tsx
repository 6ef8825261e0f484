/*
 * Fills the shared action row with the wording for changing a booking; where a press leads is up
 * to the caller.
 */
import { Icons } from '@/icons/Icons';
import { RegularS2, SemiBoldP } from '@/ui/text/variants';
import { VisitActionRow } from './VisitActionRow';

export const ModifyExtendItem = ({ onPress }: { onPress: () => void }) => (
  <VisitActionRow icon={<Icons.EditCalendarIcon />} onPress={onPress}>
    <RegularS2>Need to make changes to your booking?</RegularS2>
    <SemiBoldP>Modify/extend booking</SemiBoldP>
  </VisitActionRow>
);
