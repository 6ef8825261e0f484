import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { type Day, dayInRange, patternDate } from '@/data/rules/days';
import { showAlert } from '@/platform/alert';
import { DatePicker } from '@/platform/date-picker';
import { useIsNew } from '@/platform/early-presses';
import { os } from '@/platform/os';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { afterDelay } from '@/ui/sheet/afterDelay';
import type { CommonModalProps } from '@/ui/sheet/CommonModal';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';

export const INVALID_DAY = [
  'Invalid date selection',
  "Please choose a date within the current block's range.",
] as const;

/** Wheels and keys change one part of a date after the other: the choice counts once it has come to rest. */
const AT_REST = os === 'web' ? 1500 : 300;

interface DeleteBlockModalProps extends Pick<CommonModalProps, 'present' | 'onClose' | 'onModalHide'> {
  onConfirmPress: () => void;
  loading: boolean;
  isRecurringBlock: boolean;
  /** Only one day of the repeating block is to go. */
  recurringBlockDayToDelete: boolean;
  onDeleteRecurringBlockDay: (onlyThisDay: boolean) => void;
  deleteDay: Day;
  setDeleteDay: (day: Day) => void;
  /** The first and the last day that can be chosen. */
  startDate: Day;
  endDate: Day;
}

/** Asks before a block is deleted; of a repeating one, whether all of it or one day. */
export const DeleteBlockModal = ({
  isRecurringBlock,
  recurringBlockDayToDelete,
  onDeleteRecurringBlockDay,
  deleteDay,
  setDeleteDay,
  startDate,
  endDate,
  onConfirmPress,
  ...sheet
}: DeleteBlockModalProps) => {
  const [picking, setPicking] = useState(false);
  const callOff = useRef<() => void>(undefined);
  const [isChanging, setIsChanging] = useState(false);
  const isNewDay = useIsNew(deleteDay);

  const pick = (date: Date) => {
    callOff.current?.();
    setIsChanging(true);
    callOff.current = afterDelay(AT_REST, () => {
      setIsChanging(false);
      setPicking(false);
      const day = patternDate(dayjs(date));
      if (dayInRange(day, startDate, endDate)) setDeleteDay(day);
      else showAlert(...INVALID_DAY);
    });
  };

  if (!isRecurringBlock) {
    return (
      <ConfirmSheet
        {...sheet}
        title="Delete blocked time"
        text="Are you sure you want to delete this blocked time from your calendar? This action cannot be undone."
        confirmTitle="Yes, delete it"
        confirmLook="red"
        onConfirm={onConfirmPress}
        cancelTitle="No, keep it"
      />
    );
  }
  return (
    <ConfirmSheet
      {...sheet}
      title="Delete recurring block"
      confirmTitle="Delete block"
      confirmLook="outlinedRed"
      onConfirm={onConfirmPress}
      // Until the chosen day counts, and shows.
      disabled={isChanging || isNewDay}
      cancelTitle="Go back"
      // A finger that turns the iPhone's wheel would pull the sheet away.
      swipeDirection={picking ? null : 'down'}
    >
      <SemiBoldP>What do you wish to delete?</SemiBoldP>
      <View role="radiogroup" style={styles.choices}>
        <RadioRow
          title="Delete recurring block"
          selected={!recurringBlockDayToDelete}
          onPress={() => onDeleteRecurringBlockDay(false)}
        />
        <RadioRow
          title="Delete block on this day"
          selected={recurringBlockDayToDelete}
          onPress={() => onDeleteRecurringBlockDay(true)}
        />
        <TouchableDashText showEditIcon onPress={() => setPicking(!picking)} style={styles.day}>
          <RegularP>{dayjs(deleteDay).format('MMM DD, YYYY')}</RegularP>
        </TouchableDashText>
        {picking && (
          <DatePicker
            mode="date"
            value={dayjs(deleteDay).toDate()}
            onChange={pick}
            onDismiss={() => setPicking(false)}
          />
        )}
      </View>
    </ConfirmSheet>
  );
};

const styles = StyleSheet.create({
  choices: { gap: 8, marginTop: 16, marginBottom: 24 },
  day: { alignSelf: 'flex-start', marginLeft: 44, marginBottom: 8 },
});
