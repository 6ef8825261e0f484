/*
 * Shows a warning icon and a text on a green-bordered card. Only the icon's colour follows `type`:
 * green for 'success', red for other values or none. Lines are 16 high below font size 14 and 24
 * from there on, so the default 12 gets 16.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { RegularS2 } from '../text/variants';

interface MessageCardProps {
  type?: string;
  text: string;
  fontSize?: number;
}

export const MessageCard = ({ type, text, fontSize = 12 }: MessageCardProps) => (
  <Row self="stretch" style={styles.card}>
    <Icons.WarningIcon color={type === 'success' ? Palette.primaryGreen500 : Palette.alertError500} />
    <RegularS2
      flex={1}
      color="mediumGray"
      margin={{ left: 8 }}
      style={{ fontSize, lineHeight: fontSize < 14 ? 16 : 24 }}
    >
      {text}
    </RegularS2>
  </Row>
);

const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Palette.primaryGreen500,
    backgroundColor: Palette.transparentGreen500,
  },
});
