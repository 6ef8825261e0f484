/*
 * Draws the top of the sign-up page in one of two forms. `headerTexts` decides which by returning
 * `benefits` or leaving them out: with them there is a shaded panel with a list, without them the
 * common header with a single line. The controls are passed through unchanged, so back and skip
 * work the same in both.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';
import { HeaderControls, type HeaderControlsProps } from '../HeaderControls';
import { RoamcardHeader } from '../RoamcardHeader';
import { headerTexts, type Offer } from './signUpTexts';

const SHADE = [Palette.primaryGreen100, Palette.white] as const;

/** What the membership is, in the form of the guest's test group. */
export const SignUpHeader = ({ offer, ...controls }: HeaderControlsProps & { offer: Offer }) => {
  const { title, line, benefits, gift } = headerTexts(offer);
  // Tests for the benefits and not for the test group, so the rule for who sees the panel stays in
  // `headerTexts`.
  if (!benefits) {
    return (
      <RoamcardHeader title={title} {...controls}>
        <RegularP align="center">{line}</RegularP>
      </RoamcardHeader>
    );
  }
  // The shade reaches white at 48% of the panel's height and stays white below, which lets it run
  // into the page. The gift has a solid mark to set it off from the outlined ones, and is absent
  // without a trial.
  return (
    <LinearGradient colors={SHADE} locations={[0, 0.48]} style={styles.panel}>
      <HeaderControls {...controls} />
      <SemiBoldM1 role="heading">{title}</SemiBoldM1>
      {benefits.map((benefit) => (
        <Row key={benefit} self="stretch" style={styles.line}>
          <Icons.CheckmarkOutlineIcon size={20} color={Palette.primaryGreen500} />
          <RegularP flex={1}>{benefit}</RegularP>
        </Row>
      ))}
      {gift && (
        <Row self="stretch" style={styles.line}>
          <Icons.CheckmarkSolidIcon size={20} color={Palette.primaryGreen500} />
          <RegularP flex={1}>{gift}</RegularP>
        </Row>
      )}
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  panel: { gap: 8, padding: 16 },
  line: { gap: 8 },
});
