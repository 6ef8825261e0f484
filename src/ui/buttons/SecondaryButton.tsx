/*
 * Builds the outlined button on TitleButton, which calls `look` with the pressed state and gets
 * the element for after the title as `end`. The props are partial, so a button may have no title
 * and show that element alone. Unlike in Button, the caller's `style` comes last, after the
 * state's colours and the size.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Palette } from '@/palette';
import { type ColorName, colorOf } from '../styles/colors';
import { MediumP } from '../text/variants';
import { TitleButton, type TitleButtonProps } from './TitleButton';

interface SecondaryButtonProps extends Partial<TitleButtonProps> {
  size?: keyof typeof SIZES;
  /** The colour of border and title. */
  color?: ColorName;
  /**
   * Falls back to `color` and then to deep gray, so the title can differ from the border when both
   * are given.
   */
  titleColor?: ColorName;
  titleStyle?: StyleProp<TextStyle>;
  /** Stands after the title. */
  titleElement?: ReactNode;
}

/** An outlined button, as wide as its content. A caller's `style` wins over all of its own. */
export const SecondaryButton = ({
  title,
  size = 'default',
  color,
  titleColor = color ?? 'deepGray',
  titleStyle,
  titleElement,
  style,
  ...rest
}: SecondaryButtonProps) => {
  // Splits off the font size for the title; the rest is the shape of the box.
  const { fontSize, ...box } = SIZES[size];
  // A caller's ground covers the fill for the pressed state, so `look` shows the press by an
  // opacity of 0.6 instead.
  const ownColor = StyleSheet.flatten(style)?.backgroundColor;

  // Loading greys the ground only, while disabled also greys the border and the title.
  const fill = (pressed: boolean) => {
    if (rest.disabled || rest.loading) return Palette.fogGray;
    return pressed ? Palette.showWhite : 'transparent';
  };

  return (
    <TitleButton
      {...rest}
      spinnerColor={Palette.deepGray}
      end={titleElement}
      look={(pressed) => [
        styles.button,
        {
          borderColor: rest.disabled ? Palette.fogGray : colorOf(color ?? 'lightGray'),
          backgroundColor: fill(pressed),
          opacity: pressed && ownColor ? 0.6 : 1,
        },
        box,
        style,
      ]}
    >
      {!!title && (
        <MediumP
          color={rest.disabled ? 'mediumGray' : titleColor}
          align="center"
          style={[{ fontSize }, titleStyle]}
        >
          {title}
        </MediumP>
      )}
    </TitleButton>
  );
};

/**
 * Only `narrow` has a fixed width; the others grow with their content. The keys are the accepted
 * values of `size`.
 */
const SIZES = {
  large: { height: 48, borderRadius: 6, fontSize: 16 },
  default: { height: 40, borderRadius: 6, fontSize: 16 },
  small: { height: 32, borderRadius: 4, fontSize: 14 },
  narrow: { height: 24, borderRadius: 4, fontSize: 12, width: 95 },
};

/**
 * Centring the button in its parent also keeps it from being stretched to the parent's width.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', borderWidth: 1, paddingHorizontal: 24 },
});
