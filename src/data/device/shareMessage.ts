/*
 * Hands a text and an optional address to the platform's sharing, without waiting for the outcome.
 */
import { share } from '@/platform/sharing';

export const shareMessage = (content: string, url?: string) => {
  void share({ text: content, url });
};
