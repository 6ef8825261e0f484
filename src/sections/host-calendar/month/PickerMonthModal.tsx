/*
 * Lists twelve months in a sheet, marks the one on show and moves the calendar to the one picked.
 * A press goes through usePick, which is given show as what to do with the choice and supplies the
 * props that drive the sheet. The choice is written to the shared calendar state, so nothing is
 * returned to the owner.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { dayjs } from '@/data/rules/dayjs';
import { addMonths, type Day, endOfMonth, isSameMonth, startOfMonth, today } from '@/data/rules/days';
import { usePick } from '@/flows/picker-modals/usePick';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { MediumP, RegularP } from '@/ui/text/variants';
import { selectMonth, setEndDate, setStartDate, useCalendar } from '../calendarView';

/**
 * Takes a missing day too: the first month is compared with the one at index -1, which is
 * undefined, and so gets a year above it. In a list that starts in November, the next year stands
 * above January, at index 2.
 */
const yearOf = (day?: Day) => day?.slice(0, 4);

/**
 * Any day of the month will do: the period is widened to its first and last day, while selectMonth
 * gets the day as it came.
 */
const show = (month: Day) => {
  crashlyticsLog(`Calendar, pick month, ${dayjs(month).toDate().toLocaleDateString()}`);
  setStartDate(startOfMonth(month));
  setEndDate(endOfMonth(month));
  selectMonth(month);
};

/** The months of a year from now. Its owner takes it away once it has hidden. */
export const PickerMonthModal = ({ onModalHide }: { onModalHide: () => void }) => {
  const viewMonth = useCalendar('viewMonth');
  const thisMonth = today(useCalendar('zone'));
  // Today's date in the calendar's zone, moved on by 0 to 11 months, so past months aren't
  // offered.
  const months = Array.from({ length: 12 }, (_, count) => addMonths(thisMonth, count));
  const { pick, sheet } = usePick(show, onModalHide);

  return (
    <CommonModal {...sheet} title="Select month">
      <ModalBody>
        {months.map((month, index) => {
          const selected = isSameMonth(month, viewMonth);
          return (
            <Fragment key={month}>
              {yearOf(month) !== yearOf(months[index - 1]) && (
                <MediumP margin={{ top: index ? 16 : 0, bottom: 8 }}>{yearOf(month)}</MediumP>
              )}
              <Row
                self="stretch"
                content="space-between"
                onPress={() => pick(month)}
                style={[styles.month, selected && styles.selected]}
              >
                <RegularP>{dayjs(month).format('MMMM')}</RegularP>
                {selected && <Icons.CheckIcon size={16} color={Palette.deepGray} />}
              </Row>
            </Fragment>
          );
        })}
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  month: { minHeight: 44, paddingHorizontal: 12, borderRadius: 4 },
  selected: { backgroundColor: Palette.transparentGreen500 },
});
