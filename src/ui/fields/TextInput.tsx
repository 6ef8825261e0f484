import type { ComponentRef, Ref } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  StyleSheet,
} from 'react-native';

export type TextInputHandle = ComponentRef<typeof PlatformTextInput>;

export interface TextInputProps extends PlatformTextInputProps {
  ref?: Ref<TextInputHandle>;
}

/** The system's text input. Like all text it keeps its designed size whatever the phone's text size is. */
export const TextInput = ({ style, ...rest }: TextInputProps) => (
  <PlatformTextInput allowFontScaling={false} {...rest} style={[styles.input, style]} />
);

const styles = StyleSheet.create({
  // Without these a browser draws a frame of its own around the field in use.
  input: { outlineStyle: 'solid', outlineWidth: 0 },
});
