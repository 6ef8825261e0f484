import type { EndsEarlyPresses, PressedInItsWay } from './types';
import { beginPress, endPress, type Press } from './waits';

export { startWaits, useIsNew } from './waits';

const BUTTONS = 'a, button, select, [role][tabindex="0"]';
const TYPING = 'input, textarea';
const TOUCHABLE = `a, button, select, ${TYPING}, [tabindex]`;

const pressed =
  (way: Press): PressedInItsWay =>
  (button) => {
    if (button) (button as unknown as HTMLElement).dataset.pressed = way;
  };

export const pressedInARow = pressed('inARow');
export const pressedForGood = pressed('forGood');

const wayOf = (element: Element) => {
  if (element.matches(TYPING)) return 'typing';
  return (element.closest<HTMLElement>('[data-pressed]')?.dataset.pressed as Press | undefined) ?? 'usual';
};

let isRefused = false;
let beginning = { x: 0, y: 0 };

const placeOf = ({ clientX: x, clientY: y }: MouseEvent) => ({ x, y });

const beginPointer = (event: PointerEvent) => {
  const element = event.target as Element;
  beginning = placeOf(event);
  // As on phones, where a press that begins on a disabled button never reaches it.
  isRefused =
    beginPress(wayOf(element), beginning) ||
    !!element.closest(TOUCHABLE)?.matches(':disabled, [aria-disabled=true]');
};

/** In pixels: a mouse that carries something as far as this doesn't press it. */
const DRAG = 20;

const refuse = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

const click = (event: MouseEvent) => {
  const isDrag = Math.hypot(event.clientX - beginning.x, event.clientY - beginning.y) > DRAG;
  // Keys and programs click without a pointer.
  if (event.detail && (isRefused || isDrag)) refuse(event);
};

/** All keys are at one place, beside the page. */
const KEYS = { x: -1000, y: -1000 };

const pressKey = (event: KeyboardEvent) => {
  const element = event.target as Element;
  if (!['Enter', ' '].includes(event.key) || !element.matches(BUTTONS)) return;
  // One that is held presses once.
  if (event.repeat || beginPress(wayOf(element), KEYS)) refuse(event);
  endPress(KEYS);
};

// Before all others that listen.
window.addEventListener('pointerdown', beginPointer, { capture: true });
// Not told of a finger that scrolls.
window.addEventListener('pointerup', (event) => endPress(placeOf(event)), { capture: true });
window.addEventListener('click', click, { capture: true });
window.addEventListener('keydown', pressKey, { capture: true });

export const endsEarlyPresses: EndsEarlyPresses = {
  style: { display: 'contents' },
  onStartShouldSetResponderCapture: () => isRefused,
};
