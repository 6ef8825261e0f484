/*
 * Runs the action within the same call, so its synchronous effects are there on return.
 */
import type { AfterPress } from '@/platform/press/types';

export const afterPress: AfterPress = (action) => action();
