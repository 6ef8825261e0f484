import type { StartTrace } from '@/platform/traces/types';

/**
 * Each call makes a new `stop` mock, found among the results of `startTrace`.
 */
export const startTrace: StartTrace = jest.fn(() => ({ stop: jest.fn() }));
