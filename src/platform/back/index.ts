import type { CatchBack, CatchEscape } from './types';

/** The phone tells the uppermost layer by itself. */
export const catchBack: CatchBack = () => () => undefined;
export const catchEscape: CatchEscape = () => () => undefined;
