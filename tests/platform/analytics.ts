import type { Analytics } from '@/platform/analytics/types';

export const analytics: Analytics = { logEvent: jest.fn() };
