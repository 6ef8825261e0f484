import { requireOptionalNativeModule } from 'expo';
import type { AskForStoreReview } from './types';

interface StoreReview {
  isAvailableAsync: () => Promise<boolean>;
  requestReview: () => Promise<void>;
}

/** Missing in builds without the package expo-store-review. */
const storeReview = requireOptionalNativeModule<StoreReview>('ExpoStoreReview');

export const askForStoreReview: AskForStoreReview = async () => {
  if (await storeReview?.isAvailableAsync()) await storeReview?.requestReview();
};
