/*
 * Offers sign-up in a sheet, by e-mail or with a social account. Both ways end in `finish`, which
 * closes the sheet and then passes the user to `backupHistory`. The state from `useUnfolding`
 * picks the content: folded, there is a title, the address field and the social buttons; unfolded,
 * the remaining fields and the notice about e-mails.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import type { SignedInUser } from '@/flows/sign-in/postActions';
import { Button } from '@/ui/buttons/Button';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP, RegularS1 } from '@/ui/text/variants';
import { signUpAttribution } from '../attribution';
import { TextAction } from '../TextAction';
import { SignUpFields } from './SignUpFields';
import { SocialSignUpButtons } from './SocialSignUpButtons';
import { trackSignUpPage } from './trackSignUpPage';
import { useEmailSignUp } from './useEmailSignUp';
import { useUnfolding } from './useUnfolding';

interface SignUpModalProps extends SheetProps {
  /**
   * Without it a sign-up just closes the sheet, and `backupHistory` isn't called.
   */
  navigation?: Navigation;
  createdFrom?: CreatedFrom;
}

/** Sign-up in place: the form unfolds once the e-mail field is in use. */
export const SignUpModal = ({ present, onClose, navigation, createdFrom }: SignUpModalProps) => {
  const finish = async (user: SignedInUser) => {
    // Or it would stay open over the screens that follow.
    onClose();
    // Closing makes `SignUpProvider` drop its opening, and `navigation` with it. This call still
    // works because the function holds the props of the render it was made in.
    if (navigation) await backupHistory(navigation, user, { createdFrom });
  };
  const { form, change, submit } = useEmailSignUp(createdFrom, (user, clear) => {
    // The sheet stays mounted, and the next person must not find what was typed.
    clear();
    // `useEmailSignUp` awaits this promise inside its lock, so the form counts as busy until
    // `backupHistory` is through.
    return finish(user);
  });
  // The typed address decides what a blur does: with an empty field the sheet folds again, with an
  // address in it the other fields stay.
  const { expanded, expand, emailField, onEmailBlur } = useUnfolding(form.email);

  // Depends on `present` alone, since the sheet outlives its closing: one opening counts once,
  // while typing, unfolding and closing count nothing.
  useEffect(() => {
    if (!present) return;
    trackSignUpPage();
    void trackAmplitudeEvent('signuppageview');
  }, [present]);

  // The button shows in the folded state too. Pressed with nothing typed, it runs the same check
  // as the password field's submit and alerts 'All fields are required'.
  return (
    <CommonModal
      present={present}
      onClose={onClose}
      title=""
      customBackdrop
      headerType={ModalHeaderStyle.Empty}
    >
      <ModalBody>
        <CloseOutlineButton onPress={onClose} style={styles.close} />
        {!expanded && (
          <>
            <PageTitle align="center">Create a free account</PageTitle>
            <RegularP align="center" color="mediumGray" margin={{ top: 8, bottom: 24 }}>
              You need to sign up or sign in before continuing
            </RegularP>
          </>
        )}
        <SignUpFields
          form={form}
          change={change}
          submit={submit}
          expanded={expanded}
          emailRef={emailField}
          onEmailFocus={expand}
          onEmailBlur={onEmailBlur}
        />
        <Button title="Create account" onPress={submit} style={styles.button} />
        {expanded ? (
          <RegularS1 color="mediumGray" margin={{ top: 24 }}>
            We'll send you promotions, offers, inspiration and policy updates via email. You can unsubscribe
            at any time.
          </RegularS1>
        ) : (
          <SocialSignUpButtons
            attribution={signUpAttribution(createdFrom)}
            onDone={(user) => void finish(user)}
          />
        )}
        <TextAction
          margin={{ vertical: 24 }}
          text="I already have an account,"
          actionText="Sign in"
          onPress={onClose}
        />
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: 16 },
  button: { marginTop: 24 },
});
