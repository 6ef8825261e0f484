/*
 * Cancels touch moves on the whole document until released.
 */
import type { HoldScrolling } from './types';

const refuse = (event: Event) => event.preventDefault();

export const holdScrolling: HoldScrolling = () => {
  // Browsers may treat a document's touchmove listeners as passive by default, and preventDefault
  // does nothing in those.
  document.addEventListener('touchmove', refuse, { passive: false });
  return () => document.removeEventListener('touchmove', refuse);
};
