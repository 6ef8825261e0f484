/*
 * Builds one flex style from short layout props and puts it on a plain view or, given `onPress`,
 * on a touchable. Both get the same box, so a row keeps its layout when it becomes pressable.
 */
import type { ReactNode } from 'react';
import {
  type FlexStyle,
  type Insets,
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { getMarginStyle, type Margin } from '../styles/margins';

/**
 * `disabled` has an effect only together with `onPress`; a plain row drops it.
 */
interface RowProps {
  items?: FlexStyle['alignItems'];
  content?: FlexStyle['justifyContent'];
  self?: FlexStyle['alignSelf'];
  flex?: number;
  wrap?: boolean;
  margin?: Margin;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  hitSlop?: number | Insets;
  testID?: string;
  role?: ViewProps['role'];
  'aria-label'?: string;
  'aria-hidden'?: boolean;
  children?: ReactNode;
}

/** Lays its content out from left to right. It can be pressed when it has something to do. */
export const Row = ({
  items = 'center',
  content = 'flex-start',
  self = 'flex-start',
  flex,
  wrap,
  margin,
  style,
  onPress,
  disabled,
  ...rest
}: RowProps) => {
  // Later entries win: the caller's `style` can override the margin and the layout props.
  const box: StyleProp<ViewStyle> = [
    {
      flexDirection: 'row',
      alignItems: items,
      justifyContent: content,
      alignSelf: self,
      flex,
      flexWrap: wrap ? 'wrap' : undefined,
    },
    getMarginStyle(margin),
    style,
  ];
  // Without `onPress` the row is not announced as a button, and `role` reaches the view through
  // `rest`.
  if (!onPress) return <View {...rest} style={box} />;
  // A touchable of React Native takes no `role`.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      disabled={disabled}
      onPress={onPress}
      style={box}
    />
  );
};
