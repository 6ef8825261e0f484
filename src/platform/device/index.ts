/*
 * Picks the wording once, on import: Android names its maker, and everything else counts as iOS.
 */
import { Platform } from 'react-native';
import type { Device } from './types';

export const device: Device =
  Platform.OS === 'android'
    ? { os: `android ${Platform.constants.Release}`, type: `mobile ${Platform.constants.Manufacturer}` }
    : { os: `ios ${Platform.Version}`, type: 'mobile Apple' };
