import { useContext, useRef } from 'react';
import type { HostInstance, ScrollViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { os } from '@/platform/os';
import { SheetBodyContext, useSheetBody } from './sheetBody';

interface SheetScrollViewProps extends Pick<
  ScrollViewProps,
  'scrollEnabled' | 'contentContainerStyle' | 'children'
> {
  /** The room kept between the field in use and the keyboard. */
  extraScrollHeight?: number;
}

/** The scrolling body of a sheet. It keeps the field in use in view and shares a drag with the sheet around it. */
export const SheetScrollView = ({ extraScrollHeight = 0, ...rest }: SheetScrollViewProps) => {
  const ownBody = useSheetBody();
  const { scrollView, offset, scroll } = useContext(SheetBodyContext) ?? ownBody;

  const fieldInUse = useRef<HostInstance>(null);
  const showField = (animated: boolean) => {
    const field = fieldInUse.current;
    // A browser does it by itself.
    if (!field || os === 'web') return;
    scrollView.current?.getNativeScrollRef()?.measureInWindow((_left, top, _width, height) =>
      field.measureInWindow((_fieldLeft, fieldTop, _fieldWidth, fieldHeight) => {
        const hidden = fieldTop + fieldHeight + extraScrollHeight - (top + height);
        const distance = Math.min(hidden, fieldTop - top);
        if (distance > 0) scrollView.current?.scrollTo({ y: offset.value + distance, animated });
      }),
    );
  };

  return (
    <GestureDetector gesture={scroll}>
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...rest}
        ref={scrollView}
        onScroll={({ nativeEvent }) => {
          offset.set(nativeEvent.contentOffset.y);
        }}
        onFocus={({ target }) => {
          fieldInUse.current = target;
          showField(true);
        }}
        onBlur={() => {
          fieldInUse.current = null;
        }}
        // The opening keyboard leaves less room.
        onLayout={() => showField(false)}
      />
    </GestureDetector>
  );
};
