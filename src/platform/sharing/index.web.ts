import type { Share } from './types';

/** Browsers without a share sheet copy the text. */
export const share: Share = async ({ text, url }) => {
  try {
    await (navigator.share
      ? navigator.share({ text, url })
      : navigator.clipboard.writeText(url ? `${text}\n${url}` : text));
  } catch {
    // Closed, refused or unknown to this browser: nothing was shared.
  }
};
