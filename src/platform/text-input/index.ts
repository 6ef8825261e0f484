import type { NativeSyntheticEvent, TextInputChangeEventData } from 'react-native';
import type { TextInputExtras } from './types';

// Both phones send the selection too; the type leaves it out.
type Change = NativeSyntheticEvent<TextInputChangeEventData & { selection?: { end: number } }>;

export const textInputExtras: TextInputExtras = {
  cursorAfter: ({ nativeEvent }: Change) => nativeEvent.selection?.end,
  placeCursor: (input, position) => input.setSelection(position, position),
  fitToText: () => {
    // The system's inputs grow by themselves.
  },
};
