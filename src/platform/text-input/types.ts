import type { ComponentRef } from 'react';
import type { NativeSyntheticEvent, TextInput, TextInputChangeEventData } from 'react-native';

type Input = ComponentRef<typeof TextInput>;

/** What React Native's text input doesn't do alike everywhere. */
export interface TextInputExtras {
  /** Where a change has left the cursor. */
  cursorAfter: (change: NativeSyntheticEvent<TextInputChangeEventData>) => number | undefined;
  placeCursor: (input: Input, position: number) => void;
  /** Makes a growing input as high as its text. */
  fitToText: (input: Input) => void;
}
