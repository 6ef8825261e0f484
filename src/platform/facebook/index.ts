/*
 * Passes events, purchases and shared links on to Facebook's SDK, once `start` has set it up. Each
 * event and purchase is reported twice, to the ordinary log and to the AEM reporter, under the
 * same `_eventID`.
 */
import {
  AEMReporterIOS,
  AppEventsLogger,
  Settings,
  ShareDialog,
  type ShareLinkContent,
} from 'react-native-fbsdk-next';
import { os } from '../os';
import type { Facebook } from './types';

export const facebook: Facebook = {
  start: (appId) => {
    // The SDK starts with this id, so it has to be set first.
    Settings.setAppID(appId);
    Settings.initializeSDK();
  },
  setAdvertiserTracking: async (enabled) => {
    await Settings.setAdvertiserTrackingEnabled(enabled);
  },
  logEvent: (name, id) => {
    // Two that the SDK has no names for.
    const event = name === 'Lead' || name === 'Booking' ? name : AppEventsLogger.AppEvents[name];
    const parameters = { _eventID: id };
    AppEventsLogger.logEvent(event, parameters);
    // These events are worth nothing themselves, so they carry 0 dollars; `logPurchase` sends its
    // amount.
    AEMReporterIOS.logAEMEvent(event, 0, 'USD', parameters);
  },
  logPurchase: (amount, id) => {
    const parameters = { _eventID: id };
    AppEventsLogger.logPurchase(amount, 'USD', parameters);
    AEMReporterIOS.logAEMEvent(AppEventsLogger.AppEvents.Purchased, amount, 'USD', parameters);
  },
  shareLink: async (contentUrl, quote) => {
    const content: ShareLinkContent = { contentType: 'link', contentUrl, quote };
    // The SDK keeps its mode between calls, so one that fell back to a page would otherwise decide
    // the next.
    ShareDialog.setMode('native');
    try {
      await ShareDialog.canShow(content);
      await ShareDialog.show(content);
    } catch {
      // Without Facebook's app the dialog is a page.
      ShareDialog.setMode(os === 'android' ? 'web' : 'browser');
      // A failure of this second attempt reaches the caller.
      await ShareDialog.show(content);
    }
  },
};
