/*
 * Shows the tabs and the name of the month, both read from the shared calendar state. A tab press
 * writes to that state through changeTab, and a press on the month mounts the picker, which writes
 * its choice there itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';
import { Tabs } from '@/ui/touchables/Tab';
import { changeTab, useCalendar } from '../calendarView';
import { PickerMonthModal } from '../month/PickerMonthModal';

const TABS = ['list', 'month'] as const;

/** List or month, and the month on show. */
export const CalendarHeader = () => {
  const shownTab = useCalendar('tab');
  const viewMonth = useCalendar('viewMonth');
  // Goes back to false when the picker has hidden and not when it starts to close, because
  // unmounting it sooner would cut off its way out.
  const [picking, setPicking] = useState(false);
  return (
    <>
      <Row self="stretch" items="flex-start" content="space-between" style={styles.header}>
        <Tabs names={TABS} current={shownTab} onPress={changeTab} />
        <Row hitSlop={10} onPress={() => setPicking(true)}>
          <MediumP>{dayjs(viewMonth).format('MMMM YYYY')}</MediumP>
          <Icons.ChevronDownIcon color={Palette.deepGray} />
        </Row>
      </Row>
      {picking && <PickerMonthModal onModalHide={() => setPicking(false)} />}
    </>
  );
};

const styles = StyleSheet.create({
  header: { padding: 16, paddingBottom: 8 },
});
