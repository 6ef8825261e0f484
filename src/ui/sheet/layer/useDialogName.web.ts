import { useEffect } from 'react';

const isFree = (text: Element) => text.textContent !== '' && !text.closest('button, [tabindex="0"]');

/** Calls a dialog without a title by its first text that is no button's. */
export const useDialogName = (onScreen: boolean) => {
  useEffect(() => {
    if (!onScreen) return;
    document.querySelectorAll('[aria-modal=true]:not([aria-label])').forEach((dialog) => {
      dialog.ariaLabel = [...dialog.querySelectorAll('[dir=auto]')].find(isFree)?.textContent ?? null;
    });
  }, [onScreen]);
};
