/*
 * Passes Reanimated's hook on unchanged under the app's own type.
 */
import { useReducedMotion as useSetting } from 'react-native-reanimated';
import type { UseReducedMotion } from './types';

export const useReducedMotion: UseReducedMotion = useSetting;
