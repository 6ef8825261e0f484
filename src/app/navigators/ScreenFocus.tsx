import type { PropsWithChildren } from 'react';

/** A phone tells by itself which screen has come. */
export const ScreenFocus = ({ children }: PropsWithChildren) => children;
