import { createContext, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useSharedValue } from 'react-native-reanimated';

/** The scrolling body of a sheet, as the drag that pulls the sheet down needs to know it. */
export const useSheetBody = () => {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  return useMemo(() => ({ scrollView, offset, scroll: Gesture.Native() }), [scrollView, offset]);
};

/** Undefined in a sheet that can't be pulled down. */
export const SheetBodyContext = createContext<ReturnType<typeof useSheetBody> | undefined>(undefined);
