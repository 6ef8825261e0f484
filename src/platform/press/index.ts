import type { AfterPress } from './types';

// A press reaches what it began on, wherever that goes.
export const afterPress: AfterPress = (action) => action();
