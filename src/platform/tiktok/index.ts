/*
 * Forwards the app's ad events to the TikTok SDK: registrations and trials as plain events, a
 * purchase as a content event. Each method waits for the SDK's call, so a rejection there reaches
 * the caller.
 */
import {
  initializeSdk,
  TikTokContentEventName,
  TikTokEventName,
  trackContentEvent,
  trackEvent,
} from 'react-native-tiktok-business-sdk';
import type { TikTok } from './types';

export const tikTok: TikTok = {
  start: async ({ appId, tikTokAppId, secret, debug }) => {
    await initializeSdk(appId, tikTokAppId, secret, debug);
  },
  logRegistration: async () => {
    await trackEvent(TikTokEventName.REGISTRATION);
  },
  logStartTrial: async () => {
    await trackEvent(TikTokEventName.START_TRIAL);
  },
  logPurchase: async () => {
    await trackContentEvent(TikTokContentEventName.PURCHASE);
  },
};
