import { StyleSheet } from 'react-native';
import type { Navigation } from '@/flows/navigation/types';
import { Button } from '@/ui/buttons/Button';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { RegularP } from '@/ui/text/variants';

interface VerifyPhoneModalProps {
  verifyOpen: boolean;
  setVerifyOpen: (open: boolean) => void;
  navigation: Navigation;
}

/** Sends a guest who may not write to hosts yet to their phone number. */
export const VerifyPhoneModal = ({ verifyOpen, setVerifyOpen, navigation }: VerifyPhoneModalProps) => {
  const close = () => setVerifyOpen(false);
  const verify = () => {
    close();
    navigation.navigate('GuestProfile', { focusPhoneNumber: true });
  };
  return (
    <CommonModal
      present={verifyOpen}
      onClose={close}
      headerType={ModalHeaderStyle.Empty}
      modalStyle={styles.layer}
      bodyStyle={styles.card}
    >
      <ModalBody>
        <RegularP margin={{ bottom: 24 }}>
          For safety and security, we require a verified phone number before you can message hosts. Please
          verify your phone number in your account.
        </RegularP>
        <Button title="Verify phone number" onPress={verify} />
        <SecondaryButton title="Not now" size="large" onPress={close} style={styles.notNow} />
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  layer: { justifyContent: 'center' },
  card: { marginHorizontal: 16, borderRadius: 8 },
  notNow: { width: '100%', marginTop: 16 },
});
