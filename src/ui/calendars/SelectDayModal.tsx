import type { Day } from '@/data/rules/days';
import { CommonModal, ModalBody, type SheetProps } from '../sheet/CommonModal';
import { SwitchMonthCalendar } from './SwitchMonthCalendar';

interface SelectDayModalProps extends SheetProps {
  currentDate?: Day | null;
  /** Today, where the day is meant; without it on the device. */
  minDate?: Day;
  /** Null takes the choice back: the chosen day was tapped again. */
  onApplyPress: (day: Day | null) => void;
  title?: string;
}

/** Picks one day of a month, and closes with the tap. */
export const SelectDayModal = ({
  currentDate,
  minDate,
  onApplyPress,
  present,
  onClose,
  title,
}: SelectDayModalProps) => (
  <CommonModal title={title} present={present} onClose={onClose}>
    <ModalBody>
      <SwitchMonthCalendar
        date={currentDate}
        minDate={minDate}
        onDatePress={(day) => {
          onApplyPress(day);
          onClose();
        }}
      />
    </ModalBody>
  </CommonModal>
);
