/*
 * Draws the dashed row that offers to add a block, and leaves it to the caller what a press does.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';

interface AddBlockButtonProps {
  onPress: () => void;
  /**
   * Comes last in the style array, so it wins over the button's own values.
   */
  style?: StyleProp<ViewStyle>;
}

export const AddBlockButton = ({ onPress, style }: AddBlockButtonProps) => (
  <Row self="stretch" content="center" onPress={onPress} style={[styles.button, style]}>
    <Icons.CalendarBlockIcon size={20} color={Palette.deepGray} />
    <MediumS1>Add block</MediumS1>
  </Row>
);

const styles = StyleSheet.create({
  button: {
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: Palette.lightGray,
  },
});
