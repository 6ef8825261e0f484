import type { AskForStoreReview } from './types';

/** The browser's app is in no store. */
export const askForStoreReview: AskForStoreReview = async () => undefined;
