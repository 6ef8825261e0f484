/*
 * Forwards to Amplitude's SDK, where init and track wrap their promise in an object.
 */
import { init, setUserId, track } from '@amplitude/analytics-react-native';
import type { Amplitude } from './types';

export const amplitude: Amplitude = {
  start: ({ apiKey, userId, ...options }) => init(apiKey, userId, options).promise,
  setUserId,
  track: async (name) => {
    await track(name).promise;
  },
};
