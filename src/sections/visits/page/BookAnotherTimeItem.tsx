/*
 * Draws the row that offers to book another time; the caller decides where a press leads and
 * whether the row appears.
 */
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SemiBoldP } from '@/ui/text/variants';
import { VisitActionRow } from './VisitActionRow';

export const BookAnotherTimeItem = ({ onPress }: { onPress: () => void }) => (
  <VisitActionRow icon={<Icons.CalendarOutlineIcon size={20} color={Palette.deepGray} />} onPress={onPress}>
    <SemiBoldP>Book another time</SemiBoldP>
  </VisitActionRow>
);
