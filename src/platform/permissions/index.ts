import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { os } from '../os';
import type { Permissions } from './types';

type Answer = Promise<{ granted: boolean }>;

/**
 * Android asks one thing at a time, and a question beside another one loses the answer to it. Expo's wait for each
 * other, so no other library asks. Its question covers the app for a moment even when there is nothing to ask.
 */
const isGranted = async (look: () => Answer, ask: () => Answer) =>
  (await look()).granted || (await ask()).granted;

export const permissions: Permissions = {
  // iPhones ask when the camera opens.
  camera: async () => os === 'ios' || isGranted(getCameraPermissionsAsync, requestCameraPermissionsAsync),
  location: () => isGranted(getForegroundPermissionsAsync, requestForegroundPermissionsAsync),
  notifications: async () => {
    if (os === 'android') await isGranted(getPermissionsAsync, requestPermissionsAsync);
  },
  tracking: async () => (await requestTrackingPermissionsAsync()).granted,
};
