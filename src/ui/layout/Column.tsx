/*
 * Turns short layout props into a flex style. The margin follows it and the caller's `style` comes
 * last, so that wins. By default a column doesn't stretch across its parent, and a `flex` of 0
 * counts as none.
 */
import { type FlexStyle, View, type ViewProps } from 'react-native';
import { getMarginStyle, type Margin } from '../styles/margins';

interface ColumnProps extends ViewProps {
  items?: FlexStyle['alignItems'];
  content?: FlexStyle['justifyContent'];
  self?: FlexStyle['alignSelf'];
  flex?: number;
  margin?: Margin;
}

/** Lays its content out from top to bottom. */
export const Column = ({
  items = 'flex-start',
  content = 'flex-start',
  self = 'flex-start',
  flex,
  margin,
  style,
  ...rest
}: ColumnProps) => (
  <View
    {...rest}
    style={[
      { alignItems: items, justifyContent: content, alignSelf: self, flex: flex || undefined },
      getMarginStyle(margin),
      style,
    ]}
  />
);
