/*
 * In a browser a plain view takes the root's place.
 */
import { View } from 'react-native';
import type { GestureRootType } from './types';

export const GestureRoot: GestureRootType = View;
