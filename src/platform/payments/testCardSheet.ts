/*
 * Opens a modal dialog in the browser for a test card number, and resolves to whether a card was
 * saved. Submitting turns the number into a payment method and hands that to the sheet's saveCard;
 * a failure shows its message and leaves the dialog open for another try. The disabled save button
 * doubles as the sign that a save is running, which holds off the ways to close by hand. Closing
 * ends in the dialog's close event, where the cleanup is done and the promise settles.
 */
import { Palette } from '@/palette';
import { catchBack } from '../back';
import { testPaymentMethod } from './testCards';
import type { Payments } from './types';

const CONTENT = `
  <style>
    .card-sheet {
      box-sizing: border-box;
      width: min(430px, 100vw);
      max-width: none;
      margin: auto auto 0;
      padding: 20px 16px 24px;
      border: 0;
      border-radius: 16px 16px 0 0;
      background: ${Palette.white};
      color: ${Palette.darkGray};
      font: 16px/24px WorkSans-Regular, system-ui, sans-serif;
    }
    .card-sheet::backdrop { background: rgba(0, 0, 0, 0.5) }
    .card-sheet header { display: flex; align-items: center; justify-content: space-between }
    .card-sheet h2 { margin: 0; font: 18px/24px WorkSans-SemiBold, system-ui, sans-serif }
    .card-sheet p { margin: 12px 0; padding: 12px; border-radius: 8px; background: ${Palette.lightYellow} }
    .card-sheet input {
      box-sizing: border-box;
      width: 100%;
      height: 48px;
      margin-top: 8px;
      padding: 0 12px;
      border: 1px solid ${Palette.softGray};
      border-radius: 4px;
      font: inherit;
    }
    .card-sheet output { display: block; min-height: 24px; margin: 4px 0 12px; color: ${Palette.alertError500} }
    .card-sheet button { min-width: 44px; height: 48px; border: 0; background: none; font: inherit; cursor: pointer }
    .card-sheet .save {
      width: 100%;
      border-radius: 6px;
      color: ${Palette.white};
      font-family: WorkSans-SemiBold, system-ui, sans-serif;
    }
    .card-sheet button:disabled { opacity: 0.5; cursor: default }
  </style>
  <header>
    <h2>Add a card</h2>
    <button type="button" class="close" aria-label="Close">✕</button>
  </header>
  <form>
    <p>This is a test. No real card is accepted, and no money moves. Try 4242 4242 4242 4242.</p>
    <label>Test card number<input name="number" inputmode="numeric" autocomplete="off" required autofocus></label>
    <output role="alert"></output>
    <button class="save"></button>
  </form>
`;

/**
 * Belongs to the sheet that is open; while there is none, it does nothing, so dismissing is
 * possible at any time.
 */
let dismiss = () => undefined as void;

export const dismissTestCardSheet = () => dismiss();

/** Stands in for the provider's own sheet, which exists on phones only. */
export const presentTestCardSheet: Payments['presentCardSheet'] = (sheet) =>
  new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.className = 'card-sheet';
    dialog.ariaLabel = 'Add a card';
    dialog.innerHTML = CONTENT;
    const find = <Part extends HTMLElement>(selector: string) => dialog.querySelector<Part>(selector)!;
    const [close, save] = [find<HTMLButtonElement>('.close'), find<HTMLButtonElement>('.save')];
    const [number, failure] = [find<HTMLInputElement>('input'), find<HTMLOutputElement>('output')];
    // Set as text and not through the template, so characters such as "<" in a label show as they
    // are.
    save.textContent = sheet.buttonLabel;
    save.style.background = sheet.buttonColor;

    // Turns true only after saveCard has resolved, so a sheet closed before that gives false.
    let isSaved = false;
    const setSaving = (saving: boolean) => {
      close.disabled = saving;
      save.disabled = saving;
    };
    const saveCard = async () => {
      setSaving(true);
      failure.textContent = '';
      try {
        // The lookup throws for an unknown number, and being inside the try it ends like a refused
        // save: message shown, buttons enabled, field focused.
        await sheet.saveCard(testPaymentMethod(number.value));
        isSaved = true;
        dialog.close();
      } catch (error) {
        failure.textContent = (error as Error).message;
        setSaving(false);
        number.focus();
      }
    };
    find('form').onsubmit = (event) => {
      // Without this the browser would submit the form itself and load the page anew, losing the
      // dialog.
      event.preventDefault();
      // A submission during a save is ignored, so one sheet never runs two saves at once.
      if (!save.disabled) void saveCard();
    };
    close.onclick = () => dialog.close();
    // A card that is on its way to the account can't be taken back.
    dialog.oncancel = (event) => {
      if (save.disabled) event.preventDefault();
    };
    dismiss = () => {
      if (!save.disabled) dialog.close();
    };
    const letGo = catchBack(dismiss);
    // Runs after a save as well as after closing by hand. The shared dismiss is reset first, so
    // that it no longer points at a dialog that is gone.
    dialog.onclose = () => {
      dismiss = () => undefined;
      letGo();
      dialog.remove();
      resolve(isSaved);
    };
    // The dialog has to be in the document first, as showModal throws for one that isn't.
    document.body.append(dialog);
    dialog.showModal();
  });
