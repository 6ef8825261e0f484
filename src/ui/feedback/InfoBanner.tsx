/*
 * Lays an info icon and a text side by side on a light orange strip; the text takes the room that
 * the icon leaves, so a long one wraps beside it.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';

/** A strip across the screen that tells something about the visit. */
export const InfoBanner = ({ text, iconSize }: { text: string; iconSize?: number }) => (
  <Row self="stretch" style={styles.strip}>
    <Icons.InfoCircleIcon size={iconSize} color={Palette.deepGray} />
    <MediumS1 flex={1}>{text}</MediumS1>
  </Row>
);

const styles = StyleSheet.create({
  strip: { gap: 12, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Palette.lightOrange },
});
