// Has to learn that the browser goes back before the navigation does, which listens from its start on.
import '../back';
import { InteractionManager } from 'react-native';
import './column';
import './connectionErrors';
import './measuring';
import './mousePulls';
import './phoneLayout';
import './touchables';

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

// Lists draw their next rows once the app is at rest. Without a deadline that means the browser's idle time, and
// while something on the page turns or blinks, a browser may have none for seconds.
InteractionManager.setDeadline(16);
