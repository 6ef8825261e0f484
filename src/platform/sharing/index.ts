import { Share as ShareSheet } from 'react-native';
import { os } from '../os';
import type { Share } from './types';

export const share: Share = async ({ text, url }) => {
  // Android's sheet takes a text and nothing else.
  const content = os === 'android' && url ? { message: `${text}\n${url}` } : { message: text, url };
  try {
    await ShareSheet.share(content);
  } catch {
    // Closed or refused: nothing was shared.
  }
};
