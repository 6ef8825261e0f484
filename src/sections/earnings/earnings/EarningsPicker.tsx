/*
 * Offers periods in a sheet, in groups laid out as a grid, and marks the one in view. The owner
 * decides which days are offered, how they are written and when two count as the same, so one
 * component serves different lengths of period. A choice goes through `usePick` to `show`, which
 * writes it to the calendar's view. `viewMonth` is read from that same view, so the mark follows
 * the choice.
 */
import { StyleSheet, View } from 'react-native';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { useGetUser } from '@/data/operations/people/currentUser';
import { dayjs } from '@/data/rules/dayjs';
import { type Day, patternDate, today } from '@/data/rules/days';
import { usePick } from '@/flows/picker-modals/usePick';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { selectMonth, setStartDate, useCalendar } from '@/sections/host-calendar/calendarView';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { MediumP, RegularP } from '@/ui/text/variants';

interface EarningsPickerProps {
  title: string;
  /** What can be chosen by the host of an account that was created on that day. */
  groupsSince: (created: Day) => { heading?: string; days: Day[] }[];
  /** Of an entry: "MMM" */
  format: string;
  /**
   * Sets the width of an entry as a share of the row: 4 columns give 25% each. It must be at least
   * 1.
   */
  columns: number;
  /**
   * Decides which entry is marked. It has to compare whole periods, as the day in view need not be
   * the very day that stands for its month or year.
   */
  isSame: (one: Day, other: Day) => boolean;
  onModalHide: () => void;
}

/**
 * Sets both the start date and the month, so that the two don't point to different times. They
 * belong to the host calendar's view, which the choice therefore moves as well.
 */
const show = (day: Day) => {
  crashlyticsLog(`Calendar, pick month, ${dayjs(day).toDate().toLocaleDateString()}`);
  setStartDate(day);
  selectMonth(day);
};

/** Chooses the period of the earnings. Its owner takes it away once it has hidden. */
export const EarningsPicker = ({
  title,
  groupsSince,
  format,
  columns,
  isSame,
  onModalHide,
}: EarningsPickerProps) => {
  const { user } = useGetUser();
  const viewMonth = useCalendar('viewMonth');
  // `show` is handed over here and isn't called by the entries, which leaves the moment of the
  // change to `usePick`, along with closing the sheet.
  const { pick, sheet } = usePick(show, onModalHide);
  // Until the user is known, today stands in for the day of creation, so `groupsSince` receives a
  // day in either case.
  const created = user?.createdAt ? patternDate(dayjs(user.createdAt)) : today();

  // The day is also the key, so it may occur only once within a group.
  const entry = (day: Day) => {
    const selected = isSame(day, viewMonth);
    return (
      <Row
        key={day}
        content="center"
        onPress={() => pick(day)}
        style={[styles.entry, { width: `${100 / columns}%` }, selected && styles.selected]}
      >
        <RegularP>{dayjs(day).format(format)}</RegularP>
        {selected && <Icons.CheckIcon size={16} color={Palette.deepGray} />}
      </Row>
    );
  };

  // A group is known by its first day, so groups should not be empty and no two may begin with the
  // same day. The heading is left out when there is none.
  return (
    <CommonModal {...sheet} title={title}>
      <ModalBody>
        {groupsSince(created).map(({ heading, days }) => (
          <View key={days[0]}>
            {heading && (
              <MediumP role="heading" align="center" margin={{ top: 8, bottom: 8 }}>
                {heading}
              </MediumP>
            )}
            <Row wrap self="stretch">
              {days.map(entry)}
            </Row>
          </View>
        ))}
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  entry: { gap: 8, minHeight: 44, borderRadius: 4 },
  selected: { backgroundColor: Palette.transparentGreen500 },
});
