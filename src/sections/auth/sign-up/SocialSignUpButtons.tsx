/*
 * Draws the Google, Facebook and, where offered, Apple buttons, and runs their sign-ups under one
 * lock, so that while one is under way the others are disabled too. The page hears of a success
 * through `onDone`; a cancel or a failure ends inside the sign-up itself.
 */
import { StyleSheet } from 'react-native';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { appleSignIn } from '@/platform/apple-sign-in';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';
import type { SignUpAttribution } from '../attribution';
import { AppleLoginButton, FacebookLoginButton, GoogleLoginButton } from '../loginButtons';
import { useSignInLock } from '../useSignInLock';
import { appleLogin, facebookSignUp, googleLogin, type SocialSignUp } from './socialSignUp';

interface SocialSignUpButtonsProps {
  attribution: SignUpAttribution;
  onDone: (user: CurrentUser) => void;
  /** Of a page with further ways to sign up: one at a time. */
  lock?: ReturnType<typeof useSignInLock>;
}

/** The ways to sign up without a password. */
export const SocialSignUpButtons = ({ attribution, onDone, lock }: SocialSignUpButtonsProps) => {
  // Called even when the page brings its own lock, because hooks must run in the same order on
  // every render.
  const ownLock = useSignInLock();
  const { busy, run } = lock ?? ownLock;

  const button = (signUp: SocialSignUp) => ({
    withText: false,
    disabled: busy,
    // There is no `onFinally` to pass, as the lock follows the promise. Failures are caught and
    // shown within `signUp`.
    onPress: () => void run(() => signUp(onDone, undefined, attribution)),
  });

  // Without Apple's button Facebook's is the last in the row, and drops its right margin.
  return (
    <>
      <Row self="stretch" style={styles.title}>
        <Divider style={styles.line} />
        <RegularS1 color="mediumGray">Or sign up with</RegularS1>
        <Divider style={styles.line} />
      </Row>
      <Row self="stretch">
        <GoogleLoginButton {...button(googleLogin)} />
        <FacebookLoginButton {...button(facebookSignUp)} style={!appleSignIn.isOffered && styles.last} />
        {appleSignIn.isOffered && <AppleLoginButton {...button(appleLogin)} />}
      </Row>
    </>
  );
};

const styles = StyleSheet.create({
  title: { gap: 12, marginVertical: 24 },
  line: { flex: 1 },
  last: { marginRight: 0 },
});
