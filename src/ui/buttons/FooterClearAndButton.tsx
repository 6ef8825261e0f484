/*
 * Draws a bar with two equal halves, a plain "Clear" text at the left and a filled Button at the
 * right. It keeps no filters itself, and both presses go straight to the caller.
 */
import { type GestureResponderEvent, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Palette } from '@/palette';
import { type ColorName, colorOf } from '../styles/colors';
import { BoldM2 } from '../text/variants';
import { Button } from './Button';

interface FooterClearAndButtonProps {
  onClearPress?: (event: GestureResponderEvent) => void;
  buttonTitle: string;
  onButtonPress?: (event: GestureResponderEvent) => void;
  /**
   * Concerns the right button only; "Clear" can still be pressed, so a choice that blocks the
   * button can be undone.
   */
  disabled?: boolean;
  /**
   * A colour name, which `colorOf` turns into the actual colour.
   */
  borderTopColor?: ColorName;
}

/** The bar below a set of filters. */
export const FooterClearAndButton = ({
  onClearPress,
  buttonTitle,
  onButtonPress,
  disabled,
  borderTopColor = 'fogGray',
}: FooterClearAndButtonProps) => (
  <View style={[styles.bar, { borderTopColor: colorOf(borderTopColor) }]}>
    <View style={styles.half}>
      <TouchableOpacity accessibilityRole="button" onPress={onClearPress} style={styles.clear}>
        <BoldM2 color="primaryGreen500" align="center">
          Clear
        </BoldM2>
      </TouchableOpacity>
    </View>
    <View style={styles.half}>
      <Button title={buttonTitle} onPress={onButtonPress} disabled={disabled} />
    </View>
  </View>
);

/**
 * The height of "Clear" equals that of a large Button, the default size, so the two line up. Its
 * right margin is the gap between them.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    width: '100%',
    padding: 16,
    paddingBottom: 24,
    borderTopWidth: 1,
    backgroundColor: Palette.showWhite,
  },
  half: { flex: 1 },
  clear: { justifyContent: 'center', height: 48, marginRight: 16 },
});
