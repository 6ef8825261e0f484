import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Phones have no keys to page with. */
export const useArrowKeys = (_active: number, _turn: (pages: number) => void): RefObject<View | null> =>
  useRef<View>(null);
