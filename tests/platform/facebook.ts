import type { Facebook } from '@/platform/facebook/types';

export const facebook: Facebook = { setAdvertiserTracking: jest.fn(async () => undefined) };
