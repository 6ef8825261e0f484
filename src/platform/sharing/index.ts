import { shareAsync } from 'expo-sharing';
import { Share as ShareSheet } from 'react-native';
import { os } from '../os';
import type { Share } from './types';

export const share: Share = async ({ text, url }) => {
  // Android's sheet takes a text and nothing else, or a file and nothing else.
  const content = os === 'android' && url ? { message: `${text}\n${url}` } : { message: text, url };
  try {
    if (os === 'android' && url?.startsWith('file:')) await shareAsync(url, { dialogTitle: text });
    else await ShareSheet.share(content);
  } catch {
    // Closed or refused: nothing was shared.
  }
};
