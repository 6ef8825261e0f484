/*
 * Shows a checkbox beside a sentence whose three links open the policy pages through the
 * RootWebView route. It holds no state of its own: the caller passes the tick in and gets each
 * change back through setAgreed.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { AppNavBarParams } from '@/app/routes/root';
import { INCLUSION_POLICY_URL, TERMS_SERVICE_URL, WAIVER_RELEASE_URL } from '@/data/client/externalPages';
import { CheckBox } from '@/ui/fields/CheckBox';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface TermsBoxProps {
  agreed: boolean;
  setAgreed: (agreed: boolean) => void;
}

export const TermsBox = ({ agreed, setAgreed }: TermsBoxProps) => {
  const navigation = useNavigation<StackNavigationProp<AppNavBarParams>>();
  // Called as a function inside the sentence, so the link is text nested in text and wraps with
  // it; pressing it navigates and leaves the tick alone.
  const link = (title: string, url: string) => (
    <RegularP role="link" color="primaryGreen500" onPress={() => navigation.navigate('RootWebView', { url })}>
      {title}
    </RegularP>
  );
  return (
    <Row items="flex-start" self="stretch" style={{ gap: 12 }}>
      <CheckBox aria-label="I agree to the terms" checked={agreed} onChecked={setAgreed} />
      <RegularP flex={1}>
        I agree to our {link('Inclusion Policy,', INCLUSION_POLICY_URL)}{' '}
        {link('Waiver & Release', WAIVER_RELEASE_URL)} and {link('Terms of Service.', TERMS_SERVICE_URL)}
      </RegularP>
    </Row>
  );
};
