/*
 * Words the notice that goes with a sign-up button: on iOS only what will be sent by e-mail,
 * elsewhere also the agreement to three linked policies. What a pressed link does is left to
 * `onLinkPress`.
 */
import { INCLUSION_POLICY_URL, TERMS_SERVICE_URL, WAIVER_RELEASE_URL } from '@/data/client/externalPages';
import { os } from '@/platform/os';
import { BoldS1, RegularS1 } from '@/ui/text/variants';

interface SignUpNoticeProps {
  /** What the button above says. */
  action: string;
  onLinkPress: (url: string) => void;
}

/** What a person agrees to with the sign-up. */
export const SignUpNotice = ({ action, onLinkPress }: SignUpNoticeProps) => {
  // `action` and `onLinkPress` have no effect here. The e-mail sentence stands in both branches,
  // so a change of wording has to be made twice.
  if (os === 'ios')
    return (
      <RegularS1 color="mediumGray" style={styles.notice}>
        We’ll send you promotions, offers, inspiration and policy updates via email. You can unsubscribe at
        anytime.
      </RegularS1>
    );

  // Used inside the outer text, so the links wrap along with the sentence.
  const link = (title: string, url: string) => (
    <RegularS1 color="primaryGreen500" onPress={() => onLinkPress(url)}>
      {title}
    </RegularS1>
  );
  return (
    <RegularS1 color="mediumGray" style={styles.notice}>
      By selecting <BoldS1 color="mediumGray">{action}</BoldS1> I agree to Fennock's{' '}
      {link('Inclusion Policy', INCLUSION_POLICY_URL)}, {link('Waiver and Release', WAIVER_RELEASE_URL)} and{' '}
      {link('Terms of Service.', TERMS_SERVICE_URL)} Fennock will send promotions, offers, inspiration and
      policy updates via email. I can unsubscribe at any time.
    </RegularS1>
  );
};

const styles = { notice: { width: '95%' } } as const;
