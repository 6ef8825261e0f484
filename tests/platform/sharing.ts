/*
 * Opens no sheet; it resolves at once and keeps what was shared.
 */
import type { Share } from '@/platform/sharing/types';

export const share: Share = jest.fn(async () => undefined);
