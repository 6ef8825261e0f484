/*
 * Passes each call on to Firebase Analytics. The instance is fetched anew at each call instead of
 * once on import, so no method depends on another having run first to obtain it.
 */
import {
  getAnalytics,
  initiateOnDeviceConversionMeasurementWithEmailAddress,
  logEvent,
  setAnalyticsCollectionEnabled,
  setDefaultEventParameters,
  setUserId,
} from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export const analytics: Analytics = {
  logEvent: (name, parameters) => logEvent(getAnalytics(), name, parameters),
  start: () => setAnalyticsCollectionEnabled(getAnalytics(), true),
  setUserId: (id) => setUserId(getAnalytics(), id),
  setDefaultParameters: (parameters) => setDefaultEventParameters(getAnalytics(), parameters),
  measureConversions: (email) => initiateOnDeviceConversionMeasurementWithEmailAddress(getAnalytics(), email),
};
