/*
 * Draws a full-width bar with a Button and, if asked for, a borderless second button below it.
 * Title, press handler and the other button props go through to the main button, while the
 * remaining props shape the bar and the second button.
 */
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { iosShadowStyle } from '../styles/shadows';
import { Button } from './Button';
import type { TitleButtonProps } from './TitleButton';
import { WideButton } from './WideButton';

/**
 * The inherited `style` is taken out of the button's props and applies to the bar, so it can't
 * colour the button.
 */
interface FooterButtonProps extends TitleButtonProps {
  /**
   * On by default; it brings the line at the top edge as well as the shadow.
   */
  shadow?: boolean;
  /**
   * Has no effect without `onCancelPress`.
   */
  cancelTitle?: string;
  /** Shows a second button below. */
  onCancelPress?: (event: GestureResponderEvent) => void;
  cancelButtonStyle?: StyleProp<ViewStyle>;
}

/** The bar at a screen's bottom that holds its main action. */
export const FooterButton = ({
  shadow = true,
  style,
  cancelTitle = 'Cancel',
  onCancelPress,
  cancelButtonStyle,
  ...button
}: FooterButtonProps) => {
  // The larger of the two, not their sum: an inset of 34 gives a padding of 34, an inset of 0
  // gives 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(16, bottom) }, shadow && styles.shadow, style]}>
      <Button {...button} />
      {onCancelPress && (
        <WideButton
          borderless
          title={cancelTitle}
          onPress={onCancelPress}
          style={[styles.cancel, cancelButtonStyle]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', paddingTop: 16, paddingHorizontal: 16, backgroundColor: Palette.white },
  shadow: { borderTopWidth: 1, borderTopColor: Palette.fogGray, ...iosShadowStyle },
  cancel: { marginTop: 8 },
});
