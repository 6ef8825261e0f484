import { showAlert } from '../alert';
import type { Share } from './types';

/** Browsers without a share sheet copy the text. */
export const share: Share = async ({ text, url }) => {
  try {
    if (navigator.share) return await navigator.share({ text, url });
    await navigator.clipboard.writeText(url ? `${text}\n${url}` : text);
    showAlert('Copied to the clipboard');
  } catch {
    // Closed, refused or unknown to this browser: nothing was shared.
  }
};
