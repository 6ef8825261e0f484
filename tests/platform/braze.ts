import type { Braze } from '@/platform/braze/types';

export const braze: Braze = { logEvent: jest.fn(), setEmail: jest.fn(), setAttribute: jest.fn() };
