/*
 * Asks nobody anything; tests can count the calls to see when it was due.
 */
import type { AskForStoreReview } from '@/platform/store-review/types';

export const askForStoreReview: AskForStoreReview = jest.fn(async () => undefined);
