import type { TextInputExtras } from './types';

export const textInputExtras: TextInputExtras = {
  cursorAfter: ({ target }) =>
    target instanceof HTMLInputElement ? (target.selectionEnd ?? undefined) : undefined,
  placeCursor: (input, position) => {
    if (input instanceof HTMLInputElement) input.setSelectionRange(position, position);
  },
  fitToText: (input) => {
    if (!(input instanceof HTMLTextAreaElement)) return;
    // Its text's height can only be read off when it isn't higher itself.
    input.style.height = '0';
    input.style.height = `${input.scrollHeight + input.offsetHeight - input.clientHeight}px`;
  },
};
