import { facebook } from '@/platform/facebook';
import { permissions } from '@/platform/permissions';
import { send } from '../analytics/send';

/** Whether the camera may be opened; only Android has to ask for it. */
export const askAndroidPermission = (kind: 'camera') => permissions[kind]();

/** Fails without a reason when the person refuses. */
export const askLocationPermission = async () => {
  if (!(await permissions.location())) return Promise.reject();
};

export const askPushNotificationAndroid = async () => {
  try {
    await permissions.notifications();
  } catch (error) {
    console.log(error);
  }
};

/** Lets Facebook's SDK measure advertising, if the person agrees. */
export const askTrackingPermission = () =>
  send(async () => {
    if (await permissions.tracking()) await facebook.setAdvertiserTracking(true);
  });
