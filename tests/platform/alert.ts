/*
 * A bare mock: it records its arguments, shows nothing and returns undefined.
 */
import type { ShowAlert } from '@/platform/alert/types';

export const showAlert = jest.fn<void, Parameters<ShowAlert>>();
