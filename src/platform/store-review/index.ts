/*
 * Requests a review only after the device has reported that it can.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { AskForStoreReview } from './types';

export const askForStoreReview: AskForStoreReview = async () => {
  if (await isAvailableAsync()) await requestReview();
};
