import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import type { AboveKeyboardType, KeyboardProviderType, KeyboardScrollViewType } from './types';

export const KeyboardProvider: KeyboardProviderType = Fragment;

// A browser itself keeps the field in use in view.
export const AboveKeyboard: AboveKeyboardType = View;
export const KeyboardScrollView: KeyboardScrollViewType = (props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
