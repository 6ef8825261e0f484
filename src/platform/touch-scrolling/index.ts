import type { HoldScrolling } from './types';

// The gesture that holds something has the finger to itself.
export const holdScrolling: HoldScrolling = () => () => undefined;
