/*
 * Fills the place of an empty list with an icon, a heading and a short text. A date filter goes
 * before the tab: while it is on, the wording names no tab at all.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import type { ReservationsTab } from './reservationFilter';

interface ReservationsListEmptyProps {
  /**
   * The key itself is put in the heading, as in "No past reservations", so renaming a key changes
   * what the host reads.
   */
  type: ReservationsTab;
  dateFilterOn: boolean;
}

const TEXTS: Record<ReservationsTab, string> = {
  upcoming: 'Upcoming confirmed reservations\nwill show up here',
  past: 'Past confirmed reservations\nwill show up here',
  canceled: 'Canceled reservations\nwill show up here',
};

export const ReservationsListEmpty = ({ type, dateFilterOn }: ReservationsListEmptyProps) => (
  <View style={styles.block}>
    <Icons.CalendarOutlineIcon size={32} color={Palette.lightGray} />
    <SemiBoldP align="center">{dateFilterOn ? 'No results' : `No ${type} reservations`}</SemiBoldP>
    <RegularP align="center">{dateFilterOn ? 'No reservations\nmatch those filters' : TEXTS[type]}</RegularP>
  </View>
);

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: 12, paddingVertical: 48 } });
