/*
 * Lays out a screen as a sheet: a touchable area above, then a header, a scrolling body and an
 * optional footer. The content is picked out of `children` by slot, and a default header stands in
 * when none is given. That header and the area above share `closeModal`, while a header from the
 * slot has to bring its own way to close.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { Keyboard, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { AboveKeyboard } from '@/platform/keyboard';
import { SheetScrollView } from '@/ui/sheet/layer/SheetScrollView';
import { findSlot, slot } from '@/ui/sheet/slots';
import { BasicScreenModalHeader } from './BasicScreenModalHeader';

export const ScreenModalHeader = slot('ScreenModalHeader');
export const ScreenModalBody = slot('ScreenModalBody');
export const ScreenModalFooter = slot('ScreenModalFooter');

interface BasicScreenModalProps extends PropsWithChildren {
  /**
   * Like `rightButton`, it reaches the default header only; a `ScreenModalHeader` slot replaces
   * both.
   */
  title?: string;
  rightButton?: ReactNode;
  /** Runs before the screen is left, but not when the phone's back button leaves it. */
  onClose?: () => void;
  /**
   * Stretches the sheet up to a narrow strip; otherwise it is as high as its content needs.
   */
  fullScreen?: boolean;
  scrollEnabled?: boolean;
  /**
   * Added to `extraHeight` before it reaches the scroll view: 20 and 30 scroll like 50 in either
   * one.
   */
  extraScrollHeight?: number;
  extraHeight?: number;
}

/**
 * A plain view has to claim the touch when it starts, or `onResponderRelease` would never run.
 */
const takeTouch = () => true;

/**
 * The shell of a screen that opens as a sheet over the one before. Its content comes in the slots above; other
 * children aren't drawn.
 */
export const BasicScreenModal = ({
  title,
  rightButton,
  onClose,
  fullScreen,
  scrollEnabled,
  extraScrollHeight = 0,
  extraHeight = 0,
  children,
}: BasicScreenModalProps) => {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // The keyboard goes first and the navigation last, so `onClose` still runs while the screen is
  // there.
  const closeModal = () => {
    Keyboard.dismiss();
    onClose?.();
    navigation.goBack();
  };
  // Used for the sheet and for the view inside it: both have to shrink, or a long body would push
  // the footer out instead of scrolling.
  const size = fullScreen ? styles.filling : styles.shrinking;
  // Looked up before drawing because the body's padding depends on it: without a footer and with a
  // bottom inset of 34, the content ends 24 + 34 = 58 above the edge.
  const footer = findSlot(children, ScreenModalFooter);

  return (
    <AboveKeyboard style={styles.screen}>
      <StatusBar barStyle="dark-content" backgroundColor="#b3b3b3" />
      <View
        testID="above"
        aria-hidden
        onStartShouldSetResponder={takeTouch}
        onResponderRelease={closeModal}
        style={[styles.above, !fullScreen && styles.filling]}
      />
      <View style={[styles.sheet, size]}>
        {findSlot(children, ScreenModalHeader) ?? (
          <BasicScreenModalHeader title={title} rightButton={rightButton} closeModal={closeModal} />
        )}
        <View style={size}>
          <SheetScrollView
            scrollEnabled={scrollEnabled}
            extraScrollHeight={extraScrollHeight + extraHeight}
            // A footer keeps clear of the phone's home bar by itself.
            contentContainerStyle={[styles.content, !footer && { paddingBottom: 24 + bottom }]}
          >
            {findSlot(children, ScreenModalBody)}
          </SheetScrollView>
          {footer}
        </View>
      </View>
    </AboveKeyboard>
  );
};

/**
 * `filling` takes the free room. It goes to the sheet on a full screen and to the area above
 * otherwise, which pushes a short sheet down to the bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  above: { paddingBottom: 32 },
  filling: { flexGrow: 1, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
  sheet: { backgroundColor: Palette.white, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  content: { paddingHorizontal: 16, paddingVertical: 24 },
});
