import { dayjs } from '@/data/rules/dayjs';
import { CommonModal, ModalBody } from '../sheet/CommonModal';
import type { Day } from './dayRange';
import { SwitchMonthCalendar } from './SwitchMonthCalendar';

interface SelectDayModalProps {
  currentDate?: Day | null;
  /** The earliest day to choose; today without one. */
  minDate?: Date;
  /** Null takes the choice back: the chosen day was tapped again. */
  onApplyPress: (day: Day | null) => void;
  present: boolean;
  onClose: () => void;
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
        minDate={minDate && dayjs(minDate).format('YYYY-MM-DD')}
        onDatePress={(day) => {
          onApplyPress(day);
          onClose();
        }}
      />
    </ModalBody>
  </CommonModal>
);
