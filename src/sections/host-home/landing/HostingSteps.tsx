/*
 * Draws the STEPS of landingTexts as rows, each with a numbered disc and a box of text, joined by
 * a thin vertical line. The number is the position in the list plus one, so reordering STEPS
 * renumbers the page.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { STEPS } from './landingTexts';

/**
 * Shared by the disc and the line, which keeps them aligned. With 32, the line starts at 32 / 2 -
 * 0.5 = 15.5 and is 1 wide, so its middle falls on 16, the centre of the disc.
 */
const DISC = 32;

/** How hosting works, numbered along a line. */
export const HostingSteps = () => (
  <View style={styles.steps}>
    <View style={styles.line} />
    {STEPS.map(({ title, text }, index) => (
      <Row key={title} self="stretch" style={styles.step}>
        <View style={styles.disc}>
          <SemiBoldP color="white">{index + 1}</SemiBoldP>
        </View>
        <View style={styles.box}>
          <SemiBoldP>{title}</SemiBoldP>
          <RegularP>{text}</RegularP>
        </View>
      </Row>
    ))}
  </View>
);

/**
 * The line is absolute and so takes no part in the gap between the steps. It is also the first
 * child, which lets the discs paint over it.
 */
const styles = StyleSheet.create({
  steps: { gap: 16 },
  step: { gap: 16 },
  // Behind the discs, from the first to the last.
  line: {
    position: 'absolute',
    top: 48,
    bottom: 48,
    left: DISC / 2 - 0.5,
    width: 1,
    backgroundColor: Palette.softGray,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: Palette.primaryGreen500,
  },
  box: { flex: 1, gap: 4, padding: 16, borderRadius: 12, backgroundColor: Palette.showWhite },
});
