import BrazeSdk from '@braze/react-native-sdk';
import type { Braze } from './types';

export const braze: Braze = {
  start: (apiKey, endpoint) => BrazeSdk.initialize(apiKey, endpoint),
  changeUser: (id) => BrazeSdk.changeUser(id),
  logEvent: (name, properties) => BrazeSdk.logCustomEvent(name, properties),
  setEmail: (email) => BrazeSdk.setEmail(email),
  setAttribute: (key, value) =>
    // The setter promises to clear an attribute on null, and ignores it.
    value === null ? BrazeSdk.unsetCustomUserAttribute(key) : BrazeSdk.setCustomUserAttribute(key, value),
};
