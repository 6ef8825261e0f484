import { useState } from 'react';
import { WEEK_DAYS } from '@/data/rules/bookings/calendarBlockOptions';
import { WideButton } from '@/ui/buttons/WideButton';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { WeekDayItem } from './WeekDayItem';

interface WeekDaysModalProps {
  present: boolean;
  onClose: () => void;
  selectedDays: readonly string[];
  onDonePress: (days: readonly string[]) => void;
}

/** The week days on which a block repeats. The first one that was chosen stays. */
export const WeekDaysModal = ({ present, onClose, selectedDays, onDonePress }: WeekDaysModalProps) => {
  const [days, setDays] = useState(selectedDays);
  const toggle = (day: string) =>
    setDays(days.includes(day) ? days.filter((chosen) => chosen !== day) : [...days, day]);
  const cancel = () => {
    setDays(selectedDays);
    onClose();
  };
  const finish = () => {
    onDonePress(days);
    onClose();
  };

  return (
    <CommonModal title="Custom days" present={present} onClose={cancel}>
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
