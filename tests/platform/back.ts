/*
 * Drops the handlers it is given, so none runs; the returned functions do nothing.
 */
import type { CatchBack, CatchEscape } from '@/platform/back/types';

export const catchBack: CatchBack = () => () => undefined;
export const catchPageBack = catchBack;
export const catchEscape: CatchEscape = () => () => undefined;
