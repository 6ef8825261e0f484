import { track } from '@amplitude/analytics-react-native';
import type { Amplitude } from './types';

export const amplitude: Amplitude = {
  track: async (name) => {
    await track(name).promise;
  },
};
