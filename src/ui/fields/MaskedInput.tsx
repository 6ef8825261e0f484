import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { textInputExtras } from '@/platform/text-input';
import { applyMask, digitsOf, positionAfterDigits } from './mask';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

interface MaskedInputProps extends Omit<TextInputProps, 'onChangeText'> {
  mask: string;
  /** `typed` is the text before the mask took its other signs away. */
  onChangeText: (formatted: string, digits: string, typed: string) => void;
}

/** An input for digits that shows them in a mask. Its value may be the bare digits or the text that it shows. */
export const MaskedInput = ({ mask, value = '', onChange, onChangeText, ref, ...rest }: MaskedInputProps) => {
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => input.current!);

  // The system puts its cursor by the characters after a change; the mask's own signs have moved by then.
  const typedUpTo = useRef<number>(undefined);
  const [cursor, setCursor] = useState<{ position: number }>();
  useLayoutEffect(() => {
    if (cursor && input.current) textInputExtras.placeCursor(input.current, cursor.position);
  }, [cursor]);

  const changeText = (text: string) => {
    const digits = digitsOf(text);
    const formatted = applyMask(mask, digits);
    const digitsBefore = digitsOf(text.slice(0, typedUpTo.current)).length;
    setCursor({ position: positionAfterDigits(formatted, digitsBefore) });
    onChangeText(formatted, digits, text);
  };

  return (
    <TextInput
      {...rest}
      ref={input}
      value={applyMask(mask, digitsOf(value))}
      onChange={(event) => {
        typedUpTo.current = textInputExtras.cursorAfter(event);
        onChange?.(event);
      }}
      onChangeText={changeText}
    />
  );
};
