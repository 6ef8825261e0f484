/*
 * Asks the guest to verify their phone number, and either takes them to the profile screen or just
 * closes. Whether the card is open is the caller's state, changed through setVerifyOpen.
 */
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/flows/navigation/types';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import { RegularP } from '@/ui/text/variants';

interface VerifyPhoneModalProps {
  verifyOpen: boolean;
  setVerifyOpen: (open: boolean) => void;
  navigation: Navigation;
}

/** Sends a guest who may not write to hosts yet to their phone number. */
export const VerifyPhoneModal = ({ verifyOpen, setVerifyOpen, navigation }: VerifyPhoneModalProps) => {
  const close = () => setVerifyOpen(false);
  // Closes first, because navigating leaves verifyOpen as it is, and the card would still be open
  // behind the profile. The parameter asks the profile to focus the phone number.
  const verify = () => {
    close();
    navigation.navigate('GuestProfile', { focusPhoneNumber: true });
  };
  return (
    <CenteredCard present={verifyOpen} onClose={close}>
      <RegularP margin={{ bottom: 24 }}>
        For safety and security, we require a verified phone number before you can message hosts. Please
        verify your phone number in your account.
      </RegularP>
      <Button title="Verify phone number" onPress={verify} />
      <WideButton title="Not now" onPress={close} style={styles.notNow} />
    </CenteredCard>
  );
};

const styles = StyleSheet.create({
  notNow: { marginTop: 16 },
});
