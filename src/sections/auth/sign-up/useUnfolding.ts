import { useRef, useState } from 'react';
import { afterPress } from '@/platform/press';
import type { TextInputHandle } from '@/ui/fields/TextInput';

/** A form that asks for the e-mail address first: the rest shows while that field is in use or filled in. */
export const useUnfolding = (email: string) => {
  const [isInUse, setIsInUse] = useState(false);
  const emailField = useRef<TextInputHandle>(null);
  // The press that left the field may have led back to it.
  const leave = () => setIsInUse(!!emailField.current?.isFocused());
  return {
    expanded: isInUse || !!email,
    expand: () => setIsInUse(true),
    emailField,
    onEmailBlur: () => afterPress(leave),
  };
};
