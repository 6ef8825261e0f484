import { requestForegroundPermissionsAsync } from 'expo-location';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { PermissionsAndroid } from 'react-native';
import { os } from '../os';
import type { Permissions } from './types';

const { CAMERA, POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

export const permissions: Permissions = {
  // iPhones ask when the camera opens.
  camera: async () => os === 'ios' || (await PermissionsAndroid.request(CAMERA)) === 'granted',
  location: async () => (await requestForegroundPermissionsAsync()).granted,
  notifications: async () => {
    if (os === 'android') await PermissionsAndroid.request(POST_NOTIFICATIONS);
  },
  tracking: async () => (await requestTrackingPermissionsAsync()).granted,
};
