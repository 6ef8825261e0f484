/*
 * Opens one sheet at a time and shows what was applied in it as text. The day sheet works on a
 * string, while the date and time sheets both edit the same dayjs value.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { SelectDayModal } from '@/ui/calendars/SelectDayModal';
import { SelectTimeModal } from '@/ui/calendars/SelectTimeModal';
import { RegularP } from '@/ui/text/variants';

/** The sheets that pick one day or one time. */
export const Page = () => {
  // One value for three sheets, so two can't be open together; undefined means that none is.
  const [open, setOpen] = useState<'day' | 'date' | 'time'>();
  const [day, setDay] = useState<string | null>(null);
  // The function form calls dayjs() for the first render only.
  const [time, setTime] = useState(() => dayjs());
  const close = () => setOpen(undefined);
  // present can be constant, since these sheets are mounted only while open. Each opening thus
  // starts afresh from the current time.
  const picker = { present: true, time, onApplyPress: setTime, onClose: close };
  // SelectDayModal, by contrast, stays mounted and is steered through present. Blocking the entire
  // day merely closes the sheet here.
  return (
    <View style={styles.page}>
      <RegularP>{`Day: ${day ?? ''}`}</RegularP>
      <SecondaryButton title="SelectDayModal" onPress={() => setOpen('day')} />
      <RegularP>{time.format('D MMMM YYYY, h:mm a')}</RegularP>
      <SecondaryButton title="SelectTimeModal: date" onPress={() => setOpen('date')} />
      <SecondaryButton title="SelectTimeModal: time" onPress={() => setOpen('time')} />
      <SelectDayModal
        title="Expiry date"
        currentDate={day}
        present={open === 'day'}
        onApplyPress={setDay}
        onClose={close}
      />
      {open === 'date' && <SelectTimeModal {...picker} mode="date" title="" buttonTitle="Save" />}
      {open === 'time' && (
        <SelectTimeModal {...picker} type="start" showBlockEntireDay onBlockEntireDay={close} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
});
