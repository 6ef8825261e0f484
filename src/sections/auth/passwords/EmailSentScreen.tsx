/*
 * Confirms that the reset e-mail was sent and lets the person ask for it again or go to the
 * sign-in. The address comes with the route, so a repeat needs no typing. The route's params go on
 * to the sign-in as a whole, and with them what the person wanted to do before.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { ResetPassword } from '@/data/client/session/session';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';
import { AuthNotice } from './AuthNotice';
import { passwordFailure } from './passwordFailure';

export const EmailSentScreen = ({ route, navigation }: GuestScreenProps<'EmailSent', LoginParams>) => {
  // Read without a fallback, unlike in the neighbouring screens: whoever opens this screen must
  // pass params with the e-mail. ForgotPasswordScreen does so.
  const { email, modalMode } = route.params;
  // Turns the notice above the buttons on. Nothing here turns it off again, so it stays through
  // further repeats.
  const [isSentAgain, setIsSentAgain] = useState(false);
  const { busy, run } = useOneAtATime((failure) => showAlert('Error', passwordFailure(failure)));

  const sendAgain = () =>
    void run(async () => {
      // If this throws, the next line is skipped and the person sees the alert from the handler
      // above in place of a new notice.
      await ResetPassword({ email });
      setIsSentAgain(true);
    });

  return (
    <AuthNotice
      icon={<Icons.EmailIcon size={72} color={Palette.primaryGreen500} />}
      title="Email sent!"
      text={
        'We sent an email to your inbox.\nPlease check it out and click on the link to change your passsword.'
      }
      onClose={modalMode ? navigation.goBack : undefined}
    >
      {isSentAgain && (
        <Row self="stretch" style={styles.notice}>
          <Icons.CheckmarkIcon size={24} color={Palette.primaryGreen500} />
          <RegularP flex={1}>We have re-sent you an email</RegularP>
        </Row>
      )}
      <Button title="Sign in" onPress={() => navigation.navigate('SignIn', route.params)} />
      <WideButton
        borderless
        title="Send again"
        titleColor="primaryGreen500"
        loading={busy}
        onPress={sendAgain}
      />
    </AuthNotice>
  );
};

const styles = StyleSheet.create({
  notice: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Palette.alertSuccess100 },
});
