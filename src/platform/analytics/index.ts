import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export const analytics: Analytics = {
  logEvent: (name, parameters) => logEvent(getAnalytics(), name, parameters),
};
