/*
 * Starts a Firebase performance trace and returns it for the caller to stop.
 */
import { getPerformance, trace } from '@react-native-firebase/perf';
import type { StartTrace } from './types';

export const startTrace: StartTrace = (name) => {
  const started = trace(getPerformance(), name);
  started.start();
  return started;
};
