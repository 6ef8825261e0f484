import { showAlert } from '../alert';
import type { Share } from './types';

/** A picture that the app holds has no address that others could open: the file itself is shared, or saved. */
const sharePicture = async (text: string, url: string) => {
  const picture = await (await fetch(url)).blob();
  const file = new File([picture], 'fennock.jpg', { type: picture.type });
  const content = { text, files: [file] };
  if (navigator.canShare?.(content)) return navigator.share(content);
  const link = document.createElement('a');
  link.href = url;
  link.download = file.name;
  link.click();
};

/** Browsers without a share sheet copy the text. */
export const share: Share = async ({ text, url }) => {
  try {
    if (url?.startsWith('blob:')) return await sharePicture(text, url);
    if (navigator.share) return await navigator.share({ text, url });
    await navigator.clipboard.writeText(url ? `${text}\n${url}` : text);
    showAlert('Copied to the clipboard');
  } catch {
    // Closed, refused or unknown to this browser: nothing was shared.
  }
};
