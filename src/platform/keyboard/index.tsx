import type { Ref } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AboveKeyboardType, KeyboardProviderType, KeyboardScrollViewType } from './types';

export const KeyboardProvider: KeyboardProviderType = Provider;

export const AboveKeyboard: AboveKeyboardType = (props) => {
  const { bottom } = useSafeAreaInsets();
  // The room that the content keeps for the home bar goes behind the keyboard, all but 16.
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={Math.min(0, 16 - bottom)} {...props} />
  );
};

export const KeyboardScrollView: KeyboardScrollViewType = ({ ref, ...rest }) => (
  <KeyboardAwareScrollView
    // Its handle is a scroll view's with one call more.
    ref={ref as Ref<KeyboardAwareScrollViewRef>}
    bottomOffset={24}
    disableScrollOnKeyboardHide
    keyboardShouldPersistTaps="handled"
    {...rest}
  />
);
