import type { CatchBack } from '@/platform/back/types';

export const catchBack: CatchBack = () => () => undefined;
