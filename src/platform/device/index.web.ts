import type { Device } from './types';

/** A browser names itself and its system in one long text. */
export const device: Device = { os: 'web', type: navigator.userAgent };
