/*
 * Gives fixed words for every browser, without a version or a maker.
 */
import type { Device } from './types';

export const device: Device = { os: 'web', type: 'browser' };
