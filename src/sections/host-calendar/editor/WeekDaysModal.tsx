/*
 * Lets the host choose week days in a draft that reaches the form only through 'Done'. While there
 * is no draft the sheet shows `selectedDays`; the first toggle starts one from them.
 */
import { useState } from 'react';
import { WEEK_DAYS } from '@/data/rules/bookings/calendarBlockOptions';
import { WideButton } from '@/ui/buttons/WideButton';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { WeekDayItem } from './WeekDayItem';

interface WeekDaysModalProps extends SheetProps {
  selectedDays: readonly string[];
  onDonePress: (days: readonly string[]) => void;
}

/** The week days on which a block repeats. The first one that was chosen stays. */
export const WeekDaysModal = ({ present, onClose, selectedDays, onDonePress }: WeekDaysModalProps) => {
  // What counts only with "Done".
  const [changed, setChanged] = useState<readonly string[]>();
  const days = changed ?? selectedDays;
  // A new day goes to the end, so the first stays first: '3' added to ['1'] gives ['1', '3'].
  // `daysWithStart` relies on this order, as it replaces the first entry with the week day of the
  // start.
  const toggle = (day: string) =>
    setChanged(days.includes(day) ? days.filter((chosen) => chosen !== day) : [...days, day]);
  // Dropping the draft makes the next opening start from `selectedDays` again.
  const close = () => {
    setChanged(undefined);
    onClose();
  };
  // Hands over the days before closing clears the draft.
  const finish = () => {
    onDonePress(days);
    close();
  };

  return (
    <CommonModal title="Custom days" present={present} onClose={close}>
      <ModalBody>
        {Object.keys(WEEK_DAYS).map((day) => (
          <WeekDayItem
            key={day}
            value={day}
            selected={days.includes(day)}
            disabled={day === days[0]}
            onPress={toggle}
          />
        ))}
        <WideButton title="Done" disabled={!days.length} onPress={finish} style={{ marginTop: 16 }} />
      </ModalBody>
    </CommonModal>
  );
};
