/*
 * Passes everything to the shared text input and refits its height whenever `value` changes,
 * before the new text is painted.
 */
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { textInputExtras } from '@/platform/text-input';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

/** An input of several lines, as high as its text. */
export const GrowingInput = ({ ref, style, ...rest }: TextInputProps) => {
  const input = useRef<TextInputHandle>(null);
  // The effect below needs the node too, so the caller's ref is given the same one.
  useImperativeHandle(ref, () => input.current!);
  useLayoutEffect(() => {
    if (input.current) textInputExtras.fitToText(input.current);
  }, [rest.value]);
  return <TextInput {...rest} multiline ref={input} style={[style, styles.input]} />;
};

const styles = StyleSheet.create({
  input: { height: 'auto' },
});
