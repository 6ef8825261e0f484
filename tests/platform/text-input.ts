import type { TextInputExtras } from '@/platform/text-input/types';

/** In tests texts are typed at the end, and nothing has a height. */
export const textInputExtras: TextInputExtras = {
  cursorAfter: jest.fn(),
  placeCursor: jest.fn(),
  fitToText: jest.fn(),
};
