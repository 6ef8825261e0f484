/*
 * Restarts nothing, so the code after the call goes on running in tests.
 */
import type { RestartApp } from '@/platform/restart/types';

export const restartApp = jest.fn<void, Parameters<RestartApp>>();
