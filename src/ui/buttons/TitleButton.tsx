import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { pressedForGood } from '@/platform/early-presses';

export interface TitleButtonProps {
  title: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /**
   * Shows a spinner after the title. The button can't be pressed meanwhile. One that has this property pays, deletes or
   * saves, and waits longer for its first press.
   */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface FrameProps extends Omit<TitleButtonProps, 'title' | 'style'> {
  look: (pressed: boolean) => StyleProp<ViewStyle>;
  spinnerColor: string;
  /** Stands after the spinner. */
  end?: ReactNode;
  children: ReactNode;
}

/** What the buttons with a title have in common: all but their looks. */
export const TitleButton = ({
  disabled = false,
  loading,
  look,
  spinnerColor,
  end,
  children,
  ...rest
}: FrameProps) => (
  <Pressable
    ref={loading === undefined ? undefined : pressedForGood}
    role="button"
    aria-busy={loading}
    disabled={disabled || loading}
    style={({ pressed }) => [styles.row, look(pressed)]}
    {...rest}
  >
    {children}
    {loading && <ActivityIndicator color={spinnerColor} style={styles.spinner} />}
    {end}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spinner: { marginLeft: 8 },
});
