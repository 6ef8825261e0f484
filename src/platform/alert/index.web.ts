/*
 * Builds a modal dialog from a title, a message and buttons, shows it, and removes it once it has
 * closed. Button clicks, Escape and the browser's back all lead to the dialog's close event, whose
 * handler alone runs the chosen button's onPress. The choice sits in a variable that starts as the
 * button for leaving, and a click overwrites it before closing.
 */
import { Palette } from '@/palette';
import { catchBack } from '../back';
import { startWaits } from '../early-presses';
import type { ShowAlert } from './types';

const STYLES = `
  .alert {
    box-sizing: border-box;
    width: min(320px, 100vw - 48px);
    padding: 20px;
    border: 0;
    border-radius: 16px;
    background: ${Palette.white};
    color: ${Palette.deepGray};
    font: 15px/21px system-ui, sans-serif;
    text-align: center;
    user-select: none;
  }
  .alert::backdrop { background: rgba(0, 0, 0, 0.4) }
  .alert h2 { margin: 0 0 4px; color: ${Palette.darkGray}; font-size: 17px }
  .alert p { margin: 0; white-space: pre-line; overflow-wrap: anywhere }
  .alert div { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 20px }
  .alert button {
    flex: 1 0 120px;
    min-height: 44px;
    border: 0;
    border-radius: 8px;
    background: ${Palette.showWhite};
    color: ${Palette.primaryGreen700};
    font: inherit;
    font-weight: 600;
    cursor: pointer;
  }
  .alert .cancel { color: ${Palette.deepGray}; font-weight: 400 }
  .alert .destructive { color: ${Palette.alertError500} }
`;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, ...children: (Node | string)[]) => {
  const created = document.createElement(tag);
  created.append(...children);
  return created;
};

/** React Native's alert does nothing in a browser, whose own modal dialog keeps the focus inside. */
export const showAlert: ShowAlert = (title, message = '', buttons = [{ text: 'OK' }]) => {
  // A lone button doubles as the way out; among several, only one styled cancel does. With two
  // buttons and no cancel this is undefined, so Escape is held back and going back closes nothing.
  const escape = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
  let pressed = escape;

  const drawnButtons = buttons.map((button) => {
    const drawn = element('button', button.text);
    drawn.className = button.style ?? 'default';
    drawn.onclick = () => {
      pressed = button;
      dialog.close();
    };
    return drawn;
  });
  const dialog = element(
    'dialog',
    element('style', STYLES),
    element('h2', title),
    element('p', message),
    element('div', ...drawnButtons),
  );
  dialog.className = 'alert';
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.ariaDescription = message;
  dialog.onkeydown = (event) => {
    if (event.key !== 'Escape') return;
    if (!escape) event.preventDefault();
    // A sheet beneath would close when the same key is released.
    document.addEventListener('keyup', (release) => release.stopPropagation(), { capture: true, once: true });
  };
  const letGo = catchBack(() => {
    if (escape) dialog.close();
  });
  // The button's own function comes last, so it can open another alert or navigate with this
  // dialog and its hold on going back already gone.
  dialog.onclose = () => {
    letGo();
    dialog.remove();
    startWaits();
    pressed?.onPress?.();
  };
  // showModal throws for an element outside the document, so appending comes first.
  document.body.append(dialog);
  dialog.showModal();
  startWaits();
};
