import { type ReactNode, type Ref, type RefObject, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { ErrorText } from './ErrorText';
import { type FieldStatus, FieldStatusText } from './FieldStatusText';
import { fieldLook } from './fieldLook';
import { GrowingInput } from './GrowingInput';
import { MaskedInput } from './MaskedInput';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

export interface FieldProps extends Omit<TextInputProps, 'ref' | 'value'> {
  value?: string | null;
  status?: FieldStatus | null;
  /** Stands under the field in the colour of its status. */
  statusText?: string | null;
  /** A required value is missing. */
  missedValue?: boolean;
  /** The input that the return key goes on to. */
  nextField?: RefObject<{ focus: () => void } | null>;
  inputRef?: Ref<TextInputHandle>;
  rightIcon?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The input grows with its text, between the least and the greatest height of its `style`. */
  autoGrow?: boolean;
  /** See `MaskedInput`. */
  mask?: string;
  /** With a mask: `onChangeText` gets the text as it shows, in place of its bare digits. */
  formattedValue?: boolean;
}

export const Field = ({
  value,
  status,
  statusText,
  missedValue,
  nextField,
  inputRef,
  rightIcon,
  wrapperStyle,
  autoGrow,
  mask,
  formattedValue,
  onChangeText,
  onFocus,
  onBlur,
  style,
  ...rest
}: FieldProps) => {
  const [focused, setFocused] = useState(false);
  const { editable, multiline } = rest;

  const input: TextInputProps = {
    placeholderTextColor: Palette.lightGray,
    returnKeyType: multiline ? 'default' : 'done',
    autoCapitalize: 'sentences',
    keyboardType: 'default',
    ...rest,
    // An older name of `submitBehavior`, but the one that browsers' inputs know too.
    ...(nextField && { blurOnSubmit: false, onSubmitEditing: () => nextField.current?.focus() }),
    ref: inputRef,
    value: value ?? '',
    onFocus: (event) => {
      onFocus?.(event);
      setFocused(true);
    },
    onBlur: (event) => {
      onBlur?.(event);
      setFocused(false);
    },
    style: [
      fieldLook('base', {
        besideIcon: Boolean(rightIcon),
        inactive: !value,
        focused,
        disabled: editable === false,
        multilineInput: multiline,
        success: status === 'success',
        warning: status === 'warning',
        error: missedValue || status === 'error',
      }),
      style,
    ],
  };

  if (autoGrow) return <GrowingInput {...input} onChangeText={onChangeText} />;
  const icon = rightIcon && <View style={styles.icon}>{rightIcon}</View>;
  if (mask) {
    return (
      <View>
        <MaskedInput
          {...input}
          mask={mask}
          onChangeText={(formatted, digits) => onChangeText?.(formattedValue ? formatted : digits)}
        />
        {icon}
      </View>
    );
  }
  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <TextInput {...input} onChangeText={onChangeText} />
      {icon}
      <ErrorText show={missedValue} />
      <FieldStatusText text={statusText} status={status} />
    </View>
  );
};

const styles = StyleSheet.create({
  wrapper: { width: '100%' },
  icon: { position: 'absolute', top: 13, right: 12 },
});
