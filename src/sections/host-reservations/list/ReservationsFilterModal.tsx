/*
 * Lets the host pick a range of days in a sheet. The form works on its own copy of both ends,
 * which the calendar changes and the summary shows, and the list's filter hears of it only when
 * the host applies it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { monthDayYearSlashes } from '@/data/rules/dayLabels';
import type { DayRange } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { DateRangeCalendar } from '@/ui/calendars/DateRangeCalendar';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface ReservationsFilterModalProps extends SheetProps {
  range: DayRange;
  setRange: (range: DayRange) => void;
}

/** The content of the sheet: each opening begins with the range that holds. */
const RangeForm = ({ onClose, range, setRange }: Omit<ReservationsFilterModalProps, 'present'>) => {
  // The props serve only as starting values: a range that changes while the form is mounted
  // doesn't reach this state.
  const [from, setFrom] = useState(range.from);
  const [to, setTo] = useState(range.to);
  const color = from ? 'darkGray' : 'lightGray';
  // Both ends are handed over in one call, and then the sheet closes. Cancel calls onClose alone,
  // so the picked days are dropped and the former range stays in force.
  const apply = () => {
    setRange({ from, to });
    onClose();
  };
  return (
    <View style={styles.form}>
      <SemiBoldP>Date range</SemiBoldP>
      <Row self="stretch" content="space-between" style={styles.summary}>
        <RegularP color={color}>{monthDayYearSlashes(from)}</RegularP>
        <Icons.ArrowRightIcon color={Palette.deepGray} />
        <RegularP color={color}>{monthDayYearSlashes(to)}</RegularP>
      </Row>
      <DateRangeCalendar startDate={from} endDate={to} setStartDate={setFrom} setEndDate={setTo} />
      <Button title="Apply filters" onPress={apply} />
      <WideButton borderless title="Cancel" onPress={onClose} />
    </View>
  );
};

/**
 * present stays with the sheet, while the range and its setter pass through to the form.
 */
export const ReservationsFilterModal = ({ present, onClose, ...form }: ReservationsFilterModalProps) => (
  <CommonModal title="Date range" present={present} onClose={onClose}>
    <ModalBody>
      <RangeForm {...form} onClose={onClose} />
    </ModalBody>
  </CommonModal>
);

const styles = StyleSheet.create({
  form: { gap: 12 },
  summary: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: Palette.fogGray },
});
