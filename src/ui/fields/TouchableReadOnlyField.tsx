/*
 * Draws a pressable row that shows a chosen text or a placeholder, and leaves the choosing to
 * `onPress`. The props are reduced to three states, disabled, empty and error, which pick the
 * border and ground, while the text colour is worked out apart from them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import type { ColorName } from '../styles/colors';
import { createStyleCombiner } from '../styles/createStyleCombiner';
import { RegularP } from '../text/variants';

interface TouchableReadOnlyFieldProps {
  text?: string | null;
  placeholder?: string;
  placeholderColor?: ColorName;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  rightIcon?: () => ReactNode;
  disabled?: boolean;
  error?: boolean;
}

/** Looks like a text field and opens a picker. */
export const TouchableReadOnlyField = ({
  text,
  placeholder = '',
  placeholderColor = 'lightGray',
  onPress,
  style,
  rightIcon,
  disabled = false,
  error = false,
}: TouchableReadOnlyFieldProps) => {
  // A disabled field never counts as empty, even when it shows its placeholder.
  const empty = !text && !disabled;
  // For "Rex" this is darkGray, for null or '' the placeholder's colour; `disabled` overrides both
  // below with deepGray.
  const textColor = empty ? placeholderColor : 'darkGray';
  return (
    <Row
      self="stretch"
      onPress={onPress}
      disabled={disabled}
      style={[cn('field', { disabled, empty, error }), style]}
    >
      <RegularP flex={1} color={disabled ? 'deepGray' : textColor}>
        {text || placeholder}
      </RegularP>
      {rightIcon?.()}
    </Row>
  );
};

const cn = createStyleCombiner(
  StyleSheet.create({
    field: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: Palette.softGray },
    disabled: { backgroundColor: Palette.showWhite },
    empty: { borderColor: Palette.fogGray },
    error: { borderColor: Palette.alertError500 },
  }),
);
