/*
 * Lets the guest pick a day, a start and a length for a booked visit. The picks are held by
 * `useNewTime`, which also supplies the full days, the starts and the lengths on offer. Only
 * `apply` carries them to the form, through the callback in the route params; cancelling just goes
 * back. When the date may not change, calendar and start time are locked, and the length can still
 * be chosen.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ReservationModifyParams } from '@/app/routes/reservationModify';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetReservation } from '@/data/operations/bookings/guestReservations';
import { type Day, today } from '@/data/rules/days';
import { convertFormat24to12 } from '@/data/rules/timesOfDay';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { MonthCalendar } from '@/ui/calendars/MonthCalendar';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Labeled } from '@/ui/fields/Labeled';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { calendarTheme } from '@/ui/styles/calendarTheme';
import { lengthOptions } from './lengths';
import { useNewTime } from './useNewTime';
import { useShowLocked } from './useShowLocked';

const theme = calendarTheme({ shadowEnabled: true });

/** Chooses another day, start or length for a booked visit. Nothing changes before "Apply". */
export const ModifyBookingTimeScreen = ({
  route,
  navigation,
}: GuestScreenProps<'ModifyBookingTime', ReservationModifyParams>) => {
  const { canChangeDate, onlyExtendLength, reservationId, selectedOptions, updateSelectedTime } =
    route.params;
  // Read for the spot's time zone alone: the first day of the calendar is today where the spot is,
  // which may differ from today on the phone.
  const { reservation } = useGetReservation(reservationId);
  const { chosen, choose, fullDays, isFull, ...time } = useNewTime(route.params);
  const showLocked = useShowLocked();

  // The chosen day comes last because a later entry replaces an earlier one of the same key. A
  // chosen day that is also full is therefore marked as selected, not as disabled.
  const marks = Object.fromEntries([
    ...fullDays.map((day) => [day, { disabled: true }]),
    [chosen.startDate, { selected: true }],
  ]);
  // A press on a full day is ignored and the earlier choice stays. With a fixed date, a press on a
  // day explains the lock instead.
  const chooseDay = (day: Day) => {
    if (!canChangeDate) showLocked();
    else if (!fullDays.includes(day)) choose({ startDate: day });
  };
  // The setter belongs to the form underneath, so it is called before this page goes away. The
  // whole choice is handed over at once, so day, start and length stay in step.
  const apply = () => {
    updateSelectedTime(chosen);
    navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <MonthCalendar
          current={selectedOptions.startDate}
          minDate={today(reservation?.spot?.timezone)}
          markedDates={marks}
          disabledByDefault={!canChangeDate}
          allowSelectionOutOfRange={!canChangeDate}
          onDayPress={({ dateString }) => chooseDay(dateString)}
          theme={theme}
        />
        {time.error && (
          <LoadFailure
            text="The available times couldn’t be loaded."
            onRetryPress={() => void time.refetch()}
          />
        )}
        <Labeled label="Start time">
          <Pressable accessible={false} onPress={canChangeDate ? undefined : showLocked}>
            <View style={!canChangeDate && styles.passThrough}>
              <PickerSelect
                aria-label="Start time"
                items={
                  isFull ? [] : time.starts.map((value) => ({ value, label: convertFormat24to12(value) }))
                }
                value={isFull ? null : chosen.startTime}
                placeholder={isFull ? 'No options available' : undefined}
                disabled={!canChangeDate || isFull}
                onChange={(startTime) => startTime !== null && choose({ startTime })}
              />
            </View>
          </Pressable>
        </Labeled>
        <LabeledSelect
          label="Duration"
          items={lengthOptions(time.lengths, selectedOptions.length, onlyExtendLength)}
          value={chosen.length}
          onChange={(length) => length && choose({ length })}
        />
      </ScrollView>
      <FooterButton
        title="Apply"
        loading={time.loading}
        disabled={isFull || !!time.error}
        onPress={apply}
        onCancelPress={() => navigation.goBack()}
      />
    </View>
  );
};

/**
 * `passThrough` keeps the locked picker from taking touches, so that they reach the `Pressable`
 * around it, which then calls `showLocked`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  passThrough: { pointerEvents: 'none' },
});
