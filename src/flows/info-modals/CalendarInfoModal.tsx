/*
 * Shows a fixed notice with a link and two ways to close it, the button and the sheet's own. Both
 * call `onModalHide` directly. The sheet is constantly `present` and keeps no state, so it stays
 * until its owner stops rendering it.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { WideButton } from '@/ui/buttons/WideButton';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

export interface CalendarInfoParams {
  /**
   * The link calls this and nothing else: if the notice should go as well, the callback has to see
   * to it.
   */
  onInfoPress: () => void;
}

/** Tells hosts that nobody confirms bookings by hand. It leaves at once when closed. */
export const CalendarInfoModal = ({
  onInfoPress,
  onModalHide,
}: CalendarInfoParams & { onModalHide: () => void }) => (
  <CommonModal present onClose={onModalHide} title="Auto confirmed bookings">
    <ModalBody>
      <RegularP>
        All Fennock bookings are automatically and instantly confirmed based on calendar availability.
      </RegularP>
      <RegularP margin={{ vertical: 24 }}>You can learn more about how your calendar works here:</RegularP>
      <TouchableOpacity accessibilityRole="link" hitSlop={10} onPress={onInfoPress} style={styles.link}>
        <SemiBoldP color="primaryGreen500">Managing your calendar</SemiBoldP>
      </TouchableOpacity>
      <WideButton title="Ok, close" onPress={onModalHide} />
    </ModalBody>
  </CommonModal>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginBottom: 24 },
});
