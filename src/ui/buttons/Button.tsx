/*
 * Builds the filled button on top of TitleButton, which calls `look` with the pressed state to get
 * the style. Size, state and the caller's colour are combined there, and the order of that list
 * decides which one wins.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Palette } from '@/palette';
import { SemiBoldP } from '../text/variants';
import { TitleButton, type TitleButtonProps } from './TitleButton';

interface ButtonProps extends TitleButtonProps {
  size?: keyof typeof SIZES;
  titleStyle?: StyleProp<TextStyle>;
}

/** The main action. A caller's `style` can place and colour it, but its height is always that of its size. */
export const Button = ({ title, size = 'large', style, titleStyle, ...rest }: ButtonProps) => {
  // The font size belongs to the title; the height and radius go last into `look`, where they
  // override the caller's.
  const { fontSize, ...box } = SIZES[size];
  // Flattened first, because `style` may be a nested list or a registered style.
  const ownColor = StyleSheet.flatten(style)?.backgroundColor;

  // Disabled and loading come before the caller's colour. That colour stays the same under a
  // press, so `look` dims the button to 0.6 instead of darkening it.
  const fill = (pressed: boolean) => {
    if (rest.disabled || rest.loading) return Palette.lightGray;
    return ownColor ?? (pressed ? Palette.primaryGreen600 : Palette.primaryGreen500);
  };

  return (
    <TitleButton
      {...rest}
      spinnerColor={Palette.white}
      look={(pressed) => [
        styles.button,
        style,
        { backgroundColor: fill(pressed), opacity: pressed && ownColor ? 0.6 : 1 },
        box,
      ]}
    >
      <SemiBoldP color="white" align="center" style={[{ fontSize }, titleStyle]}>
        {title}
      </SemiBoldP>
    </TitleButton>
  );
};

/**
 * The keys are also the accepted values of the `size` prop.
 */
const SIZES = {
  large: { height: 48, borderRadius: 6, fontSize: 16 },
  medium: { height: 40, borderRadius: 6, fontSize: 16 },
  small: { height: 32, borderRadius: 4, fontSize: 14 },
};

const styles = StyleSheet.create({
  button: { width: '100%' },
});
