/*
 * On phones the root is the gesture library's own view.
 */
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { GestureRootType } from './types';

export const GestureRoot: GestureRootType = GestureHandlerRootView;
