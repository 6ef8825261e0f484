import type { AppsFlyer } from '@/platform/appsflyer/types';

export const appsFlyer: AppsFlyer = { logEvent: jest.fn(async () => undefined) };
