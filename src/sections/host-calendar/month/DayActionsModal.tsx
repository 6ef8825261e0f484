/*
 * Offers two things to do with the pressed day, each as a row of a sheet. A press doesn't run its
 * action directly: it leaves it with useAfterHide and asks the owner to close, and the sheet's
 * onModalHide leads back to that hook.
 */
import { StyleSheet } from 'react-native';
import { listTitleDateFormatter } from '@/data/rules/dayLabels';
import type { Day } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { RegularP } from '@/ui/text/variants';

interface DayActionsModalProps extends SheetProps {
  day: Day;
  /**
   * Needed for the title alone. Past days aren't refused here, since their cells in the month are
   * disabled.
   */
  today: Day;
  onBlockPress: (day: Day) => void;
  onSchedulePress: (day: Day) => void;
}

/** What can be done with a day of the month. */
export const DayActionsModal = ({
  day,
  today,
  present,
  onClose,
  onBlockPress,
  onSchedulePress,
}: DayActionsModalProps) => {
  const { afterHide, onModalHide } = useAfterHide();
  // Makes the press handler of a row. The action is handed over before onClose, so that it is
  // already waiting whenever the sheet reports that it has hidden.
  const closeAnd = (action: (day: Day) => void) => () => {
    afterHide(() => action(day));
    onClose();
  };
  return (
    <CommonModal
      title={listTitleDateFormatter(day, 'EEEE, ', '', today)}
      present={present}
      onClose={onClose}
      onModalHide={onModalHide}
    >
      <ModalBody>
        <Row self="stretch" onPress={closeAnd(onBlockPress)} style={styles.row}>
          <Icons.CalendarBlockIcon size={24} color={Palette.deepGray} />
          <RegularP>Add blocked time</RegularP>
        </Row>
        <Row self="stretch" onPress={closeAnd(onSchedulePress)} style={styles.row}>
          <Icons.ScheduleIcon size={24} color={Palette.deepGray} />
          <RegularP>View day schedule</RegularP>
        </Row>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  row: { gap: 16, minHeight: 48 },
});
