/*
 * Draws a spot's title and, while the spot is live, a pill that says so, in a row that may wrap. A
 * null or absent live counts as not live.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumS1 } from '@/ui/text/variants';

interface SpotHeadingProps {
  title?: string | null;
  live?: boolean | null;
}

/**
 * The double negation turns an empty title into false, since React Native does not accept a bare
 * string outside a text element.
 */
export const SpotHeading = ({ title, live }: SpotHeadingProps) => (
  <Row self="stretch" wrap style={styles.line}>
    {!!title && <PageTitle style={styles.title}>{title}</PageTitle>}
    {live && (
      <Row style={styles.pill}>
        <Icons.CheckmarkOutlineIcon size={16} color={Palette.primaryGreen500} />
        <MediumS1 color="primaryGreen500">Active</MediumS1>
      </Row>
    )}
  </Row>
);

const styles = StyleSheet.create({
  line: { gap: 12 },
  title: { flexShrink: 1 },
  pill: {
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 100,
    backgroundColor: Palette.honeyDew,
  },
});
