/*
 * Shows a sheet with up to three rows: the profile, the visit if there is one, and a report. The
 * caller owns the open state and supplies the actions, and the sheet only picks the wording. A
 * pressed row doesn't run its action directly: it leaves it with useAfterHide and asks the caller
 * to close, and the action's turn comes when the modal tells that it has hidden.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { Divider } from '@/ui/layout/Divider';
import { CommonModal, ModalBody, ModalFooterOutside, type SheetProps } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { MediumP } from '@/ui/text/variants';

interface ChatActionsModalProps extends SheetProps {
  /**
   * Decides the words alone: true gives 'View host profile' and 'Report this host', false gives
   * 'user' in both. The actions stay the same.
   */
  isMemberHost: boolean;
  /**
   * Without a visit the row goes together with the divider above it, so no two dividers meet.
   */
  hasReservation: boolean;
  onProfilePress: () => void;
  onReservationPress: () => void;
  onReportPress: () => void;
}

/** What can be done about the other member of a conversation. */
export const ChatActionsModal = ({
  present,
  onClose,
  isMemberHost,
  hasReservation,
  onProfilePress,
  onReservationPress,
  onReportPress,
}: ChatActionsModalProps) => {
  // Both halves are needed: afterHide takes the action, and onModalHide has to reach the modal or
  // the action would wait forever.
  const { afterHide, onModalHide } = useAfterHide();
  const person = isMemberHost ? 'host' : 'user';
  // A plain function and not a component, so it can use afterHide and onClose directly and must
  // not call hooks of its own.
  const row = (title: string, Icon: typeof Icons.FlagOutlineIcon, action: () => void) => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => {
        // Handed over before closing, so that the action is in place by the time the sheet has
        // hidden.
        afterHide(action);
        onClose();
      }}
      style={styles.row}
    >
      <Icon size={24} color={Palette.deepGray} />
      <MediumP flex={1}>{title}</MediumP>
    </TouchableOpacity>
  );

  return (
    <CommonModal
      present={present}
      onClose={onClose}
      onModalHide={onModalHide}
      headerType={ModalHeaderStyle.Empty}
      bodyStyle={styles.card}
      containerStyle={styles.rows}
    >
      <ModalBody>
        {row(`View ${person} profile`, Icons.PersonOutlineIcon, onProfilePress)}
        {hasReservation && (
          <>
            <Divider />
            {row(
              isMemberHost ? 'View upcoming reservation' : 'View booking details',
              Icons.CalendarClockIcon,
              onReservationPress,
            )}
          </>
        )}
        <Divider />
        {row(`Report this ${person}`, Icons.FlagOutlineIcon, onReportPress)}
      </ModalBody>
      <ModalFooterOutside>
        <WideButton title="Close" onPress={onClose} style={styles.close} />
      </ModalFooterOutside>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  card: { margin: 16, borderRadius: 8 },
  rows: { paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  close: { marginHorizontal: 16, marginBottom: 16, borderRadius: 8, backgroundColor: Palette.white },
});
