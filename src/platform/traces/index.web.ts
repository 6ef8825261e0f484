import type { StartTrace } from './types';

/** Performance is measured on phones only. */
export const startTrace: StartTrace = () => ({ stop: () => undefined });
