/*
 * Leaves the clipboard alone; the text can be read from the mock's calls.
 */
import type { CopyText } from '@/platform/clipboard/types';

export const copyText: CopyText = jest.fn(async () => undefined);
