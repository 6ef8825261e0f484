// Has to learn that the browser goes back before the navigation does, which listens from its start on.
import '../back';
import { InteractionManager } from 'react-native';
import './column';
import './connectionErrors';
import './touchAreas';

/** What a key presses when it has the focus, as on any page. React Native's touchables do so for buttons only. */
const pressedBy: Record<string, string | undefined> = {
  Enter: '[role=link]:not([href])',
  ' ': '[role=checkbox], [role=radio], [role=tab]',
};

const press = (event: KeyboardEvent) => {
  const target = event.target as HTMLElement;
  const roles = pressedBy[event.key];
  if (!roles || !target.matches(roles)) return;
  // Else the key also presses what the press has moved the focus to, a sheet's first button.
  event.preventDefault();
  target.click();
};

// On its way down: touchables keep the Enter key to themselves.
document.addEventListener('keydown', press, { capture: true });

const touchableOf = ({ target }: Event) =>
  (target as Element).closest('a, button, input, select, textarea, [tabindex]');

/** The finger or the mouse button went down on something that could not be pressed then. */
let beganDisabled = false;
let beginning = { x: 0, y: 0 };

const noteBeginning = (event: PointerEvent) => {
  beginning = { x: event.clientX, y: event.clientY };
  beganDisabled = !!touchableOf(event)?.matches(':disabled, [aria-disabled=true]');
};

document.addEventListener('pointerdown', noteBeginning, { capture: true });

let firstPressed: Element | null;

/** In pixels: a mouse that carries something as far as this doesn't press it. */
const DRAG = 20;

const isMeantForAnother = (event: MouseEvent) => {
  const touchable = touchableOf(event);
  if (event.detail && Math.hypot(event.clientX - beginning.x, event.clientY - beginning.y) > DRAG)
    return true;
  // Screens change at once in a browser. The second click of a double-click would press what has come in the place of
  // the first one's button: "Book", after a time that was chosen in the sheet above it.
  if (event.detail > 1) return touchable !== firstPressed;
  firstPressed = touchable;
  // As on phones, where such a press never reaches the button. Keys and programs click without a pointer.
  return event.detail > 0 && beganDisabled;
};

const refuseClick = (event: MouseEvent) => {
  if (!isMeantForAnother(event)) return;
  event.preventDefault();
  event.stopPropagation();
};

document.addEventListener('click', refuseClick, { capture: true });

// Lists draw their next rows once the app is at rest. Without a deadline that means the browser's idle time, and
// while something on the page turns or blinks, a browser may have none for seconds.
InteractionManager.setDeadline(16);
