/*
 * Turns presses of the left and right arrow keys inside a carousel into page steps, and moves the
 * focus along. The key handler sets `isTurning` before it asks for the page, and the effect on
 * `active` reads it once the new page is rendered. Without a key press before it, a change of page
 * leaves the focus alone.
 */
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Lets the arrow keys page a carousel that has the focus. The page that comes takes it over. */
export const useArrowKeys = (active: number, turn: (pages: number) => void): RefObject<View | null> => {
  const carousel = useRef<View>(null);
  const isTurning = useRef(false);

  const press = useEffectEvent((event: KeyboardEvent) => {
    const step = STEPS[event.key];
    // In a text field the arrows have to move the caret.
    if (!step || (event.target as Element).matches('input, textarea, select')) return;
    event.preventDefault();
    isTurning.current = true;
    turn(step);
  });

  useEffect(() => {
    const element = carousel.current as unknown as HTMLElement | null;
    const listen = (event: KeyboardEvent) => press(event);
    element?.addEventListener('keydown', listen);
    return () => element?.removeEventListener('keydown', listen);
  }, []);

  useEffect(() => {
    if (!isTurning.current) return;
    isTurning.current = false;
    const element = carousel.current as unknown as HTMLElement | null;
    // Pages out of sight are inert, so the match lies in the page in sight. The browser's own
    // scrolling to the focus would disturb the strip's move.
    element?.querySelector<HTMLElement>('[tabindex="0"]:not([inert] *)')?.focus({ preventScroll: true });
  }, [active]);

  return carousel;
};
