/*
 * Asks the host to confirm before the Stripe account is unlinked. It keeps no state: the parent
 * decides whether the sheet is present, runs the request and reports its progress through
 * `loading`.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Row } from '@/ui/layout/Row';
import { CommonModal, type CommonModalProps, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularP } from '@/ui/text/variants';

interface ConfirmUnlinkModalProps extends CommonModalProps {
  onUnlinkPress: () => void;
  /**
   * True while the request runs. It reaches the sheet as `busy`, goes to the "Unlink" button and
   * disables "Go back".
   */
  loading: boolean;
}

/**
 * `sheet` gathers the remaining props for CommonModal. "Go back" calls the same `onClose` that the
 * sheet gets, so there is one way of closing for the parent to handle.
 */
export const ConfirmUnlinkModal = ({ onUnlinkPress, loading, ...sheet }: ConfirmUnlinkModalProps) => (
  <CommonModal {...sheet} busy={loading} title="Unlink Stripe account">
    <ModalBody>
      <RegularP>Are you sure you want to unlink your Stripe account from Fennock?</RegularP>
      <Row self="stretch" style={styles.buttons}>
        <View style={styles.half}>
          <Button title="Unlink" loading={loading} onPress={onUnlinkPress} style={styles.red} />
        </View>
        <View style={styles.half}>
          {/* It can't be called off any more. */}
          <WideButton title="Go back" disabled={loading} onPress={sheet.onClose} />
        </View>
      </Row>
    </ModalBody>
  </CommonModal>
);

const styles = StyleSheet.create({
  buttons: { gap: 12, marginTop: 24 },
  half: { flex: 1 },
  red: { backgroundColor: Palette.alertError500 },
});
