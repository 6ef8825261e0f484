import type { ComponentType, ReactNode, Ref } from 'react';
import {
  type Insets,
  Pressable,
  type PressableProps,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';

interface TouchableProps extends Omit<PressableProps, 'children'> {
  children?: ReactNode | ((state: object) => ReactNode);
}

/** React Native's touchables are memoised components that take a reference. */
interface Touchable {
  type: { render: (props: TouchableProps, ref: Ref<unknown>) => ReactNode };
}

const sidesOf = (hitSlop: number | Insets) =>
  typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : hitSlop;

/** What a browser calls otherwise: a Tab stop, and that a button is on. */
const inItsWords = (props: TouchableProps): TouchableProps => {
  const { focusable, 'aria-selected': selected, ...rest } = props;
  if (focusable !== false && selected === undefined) return props;
  const state = (props.role ?? props.accessibilityRole) === 'button' ? 'aria-pressed' : 'aria-selected';
  return { ...rest, ...(focusable === false && { tabIndex: -1 }), [state]: selected };
};

const withTouchArea = (props: TouchableProps): TouchableProps => {
  const { hitSlop, disabled, children } = props;
  if (!hitSlop || disabled) return props;
  const { top = 0, bottom = 0, left = 0, right = 0 } = sidesOf(hitSlop);
  const area = <View style={[styles.area, { top: -top, bottom: -bottom, left: -left, right: -right }]} />;
  const around = (content: ReactNode) => (
    <>
      {area}
      {content}
    </>
  );
  return {
    ...props,
    children: typeof children === 'function' ? (state) => around(children(state)) : around(children),
  };
};

// `hitSlop` lets a touch beside a small button press it. A browser's touchables don't know it, so they get something
// to touch there, below their content.
for (const touchable of [Pressable, TouchableOpacity] as ComponentType[]) {
  const { type } = touchable as unknown as Touchable;
  const { render } = type;
  type.render = (props, ref) => render(withTouchArea(inItsWords(props)), ref);
}

const styles = StyleSheet.create({ area: { position: 'absolute' } });
