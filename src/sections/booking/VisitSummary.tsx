/*
 * Sums up a visit in four lines: the spot, the day, the times and the number of dogs. Start and
 * end both go through one formatter bound to the spot's time zone, so the lines agree with each
 * other wherever the phone is.
 */
import pluralize from 'pluralize';
import { StyleSheet } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import { formatDateWithTZ } from '@/data/rules/zonedDate';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SpotImage } from '@/ui/images/SpotImage';
import { IconTitle } from '@/ui/rows/IconTitle';
import { RegularP } from '@/ui/text/variants';
import type { Visit } from './visit';

interface VisitSummaryProps {
  /**
   * May be missing: the title then stays empty, and the formatter gets no time zone.
   */
  spot: Spot | null | undefined;
  reservation: Pick<Visit, 'date' | 'length' | 'quantity'>;
}

/** Where and when a visit is, by the spot's clock, and for how many dogs. */
export const VisitSummary = ({ spot, reservation }: VisitSummaryProps) => {
  const { date, length, quantity } = reservation;
  const inSpotZone = (time: string | Date, pattern: string) =>
    formatDateWithTZ(time, pattern, spot?.timezone);
  // Start first, then end, joined by a dash below. The day line names the start's day only.
  const times = [date, getReservationEndTime(reservation)].map((time) => inSpotZone(time, 'h:mm a'));
  // The length is in hours, so 1.5 reads "90 minutes". A quantity of 1 gives "1 dog", and a
  // missing one "0 dogs".
  return (
    <>
      <IconTitle>
        <SpotImage cropped spot={spot} style={styles.picture} />
        <RegularP flex={1}>{spot?.title}</RegularP>
      </IconTitle>
      <IconTitle>
        <Icons.CalendarOutlineIcon size={24} color={Palette.deepGray} />
        <RegularP flex={1}>{inSpotZone(date, 'EEEE, LLLL d')}</RegularP>
      </IconTitle>
      <IconTitle>
        <Icons.ClockOutlineIcon size={24} color={Palette.deepGray} />
        <RegularP flex={1}>{`${times.join(' - ')} (${length * 60} minutes)`}</RegularP>
      </IconTitle>
      <IconTitle>
        <AmenityIcons.AnimalPrint size={24} color={Palette.deepGray} />
        <RegularP flex={1}>{pluralize('dog', quantity ?? 0, true)}</RegularP>
      </IconTitle>
    </>
  );
};

const styles = StyleSheet.create({
  picture: { width: 24, height: 24, borderRadius: 4 },
});
