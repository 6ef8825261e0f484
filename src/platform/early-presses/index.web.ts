import type { PressedInARow, TakeEarlyPress } from './types';
import { isEarly, isWaiting, onWaits } from './waits';

export { startWaits, useWait, useWaitAfter } from './waits';

const BUTTONS = 'a, button, select, [role][tabindex="0"]';
const TYPING = 'input, textarea';
const TOUCHABLE = `a, button, select, ${TYPING}, [tabindex]`;

export const pressedInARow: PressedInARow = (button) => {
  if (button) (button as unknown as HTMLElement).dataset.inARow = '';
};

// The clicks of a journey wait for a button that can't be touched. What refuses an early press stands below.
const style = document.createElement('style');
style.textContent = `
  [data-early=all] :is(${BUTTONS}), [data-early=most] :is(${BUTTONS}):not([data-in-a-row], :has([data-in-a-row])) {
    pointer-events: none !important;
  }
`;
document.head.append(style);

onWaits(() => {
  const others = isWaiting('usual') ? 'most' : '';
  document.documentElement.dataset.early = isWaiting('inARow') ? 'all' : others;
});

// Whoever writes isn't pressing again: a touch of a field prolongs no wait.
const comesEarly = (element: Element) =>
  !element.matches(TYPING) && isEarly(element.closest('[data-in-a-row]') ? 'inARow' : 'usual');

let isRefused = false;
let beginning = { x: 0, y: 0 };

const beginPress = ({ target, clientX: x, clientY: y }: PointerEvent) => {
  const element = target as Element;
  beginning = { x, y };
  // As on phones, where a press that begins on a disabled button never reaches it.
  isRefused = comesEarly(element) || !!element.closest(TOUCHABLE)?.matches(':disabled, [aria-disabled=true]');
};

/** In pixels: a mouse that carries something as far as this doesn't press it. */
const DRAG = 20;

const refuse = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

const endPress = (event: MouseEvent) => {
  const isDrag = Math.hypot(event.clientX - beginning.x, event.clientY - beginning.y) > DRAG;
  // Keys and programs click without a pointer.
  if (event.detail && (isRefused || isDrag)) refuse(event);
};

const pressKey = (event: KeyboardEvent) => {
  const element = event.target as Element;
  const isPress = ['Enter', ' '].includes(event.key) && element.matches(BUTTONS);
  if (isPress && comesEarly(element)) refuse(event);
};

// Before all others that listen.
window.addEventListener('pointerdown', beginPress, { capture: true });
window.addEventListener('click', endPress, { capture: true });
window.addEventListener('keydown', pressKey, { capture: true });

export const takeEarlyPress: TakeEarlyPress = () => isRefused;
