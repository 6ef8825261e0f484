import type { ComponentRef, Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps, type TextStyle } from 'react-native';
import { type ColorName, colorOf } from '../styles/colors';
import { getMarginStyle, type Margin } from '../styles/margins';
import { Fonts, textSizes } from './fonts';

export interface TextProps extends PlatformTextProps {
  size?: keyof typeof textSizes;
  family?: keyof typeof Fonts;
  align?: TextStyle['textAlign'];
  color?: ColorName;
  margin?: Margin;
  flex?: number;
  italic?: boolean;
  ref?: Ref<ComponentRef<typeof PlatformText>>;
}

/** Text of the app's sizes, faces and colours. It keeps its designed size whatever the phone's text size is. */
export const Text = ({
  size,
  family,
  align = 'left',
  color = 'darkGray',
  margin,
  flex,
  italic,
  disabled,
  onPress,
  style,
  ...rest
}: TextProps) => (
  <PlatformText
    allowFontScaling={false}
    role={onPress && 'link'}
    {...rest}
    disabled={disabled}
    // A browser presses a disabled text too.
    onPress={disabled ? undefined : onPress}
    style={[
      size && textSizes[size],
      {
        textAlign: align,
        color: colorOf(color),
        fontFamily: family && Fonts[family],
        fontStyle: italic ? 'italic' : undefined,
      },
      getMarginStyle(margin),
      style,
      flex ? { flex } : undefined,
      disabled && { opacity: 0.5 },
    ]}
  />
);
