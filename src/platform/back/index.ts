import type { CatchBack } from './types';

/** The phone tells the uppermost layer by itself. */
export const catchBack: CatchBack = () => () => undefined;
