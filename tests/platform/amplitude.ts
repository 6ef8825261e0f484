import type { Amplitude } from '@/platform/amplitude/types';

export const amplitude: Amplitude = { track: jest.fn(async () => undefined) };
