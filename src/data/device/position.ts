import { readPosition } from '@/platform/position';
import { askLocationPermission } from './permissions';
import { refusedAccessAlert } from './settings';

/** Fails without a reason when the person refuses, with the device's error when there is no position. */
export const getCurrentUserPosition = async () => {
  await askLocationPermission();
  // A new position takes the device seconds, in which the search would show another place.
  return readPosition({ timeout: 10000, maxAge: 60000 });
};

export const unavailablePositionAlert = () =>
  refusedAccessAlert('Position unavailable', 'User denied access to location services');
