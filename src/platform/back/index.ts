import { BackHandler } from 'react-native';
import type { CatchBack, CatchEscape } from './types';

/** The phone tells the uppermost layer by itself. */
export const catchBack: CatchBack = () => () => undefined;

/** A page has to listen itself. Only Android has such a button. */
export const catchPageBack: CatchBack = (goBack) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => listener.remove();
};

export const catchEscape: CatchEscape = () => () => undefined;
