import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { endsEarlyPresses } from '@/platform/early-presses';
import { GestureRoot } from '@/platform/gesture-root';
import { useReducedMotion } from '@/platform/reduced-motion';
import { AboveKeyboard } from '@/platform/keyboard';
import { Backdrop } from './Backdrop';
import { MovingContent, type MovingContentProps } from './MovingContent';
import { OverlayPlace } from './Overlay';
import { useBack } from './useBack';
import { useDialogName } from './useDialogName';
import { useHideReport, useOnScreen } from './useOnScreen';

export interface ModalLayerProps extends MovingContentProps {
  /** What a screen reader calls it. */
  title?: string;
  /** The user tapped beside the content or pulled it down. The owner then ends `present`. */
  onClose: () => void;
  /** The back button or, in a browser, Escape. */
  onBackPress?: () => void;
  /** Runs once after each hide. */
  onModalHide?: () => void;
  /** Null keeps the content from being pulled down. */
  swipeDirection?: 'down' | null;
  customBackdrop?: boolean;
}

const DURATION = 300;

/**
 * Lays its content over the screen, against the bottom edge. One that is drawn inside another layer shows over it, any
 * other opens when that one has been closed.
 */
export const ModalLayer = ({
  title,
  onClose,
  onBackPress = onClose,
  onModalHide,
  swipeDirection = 'down',
  customBackdrop,
  ...content
}: ModalLayerProps) => {
  const [isHidden, hide] = useState(false);
  const present = content.present && !isHidden;
  const duration = useReducedMotion() ? 0 : DURATION;
  const onScreen = useOnScreen(present, duration);
  // One that only makes way comes back, and its owner must keep it.
  useHideReport(!content.present && !onScreen, onModalHide);
  // What nobody has seen yet isn't closed for a page.
  const close = () => {
    if (onScreen || isHidden) onBackPress();
  };
  useBack(present && onScreen, close, content.present, hide);
  useDialogName(onScreen);
  if (!onScreen) return null;

  // Owners may do more than close: a second tap on a layer that is already going must not do it twice.
  const ifPresent = (close: () => void) => (present ? close : undefined);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={title || undefined}
      onRequestClose={ifPresent(onBackPress)}
    >
      {/* On Android gestures don't reach into another window by themselves. */}
      <GestureRoot
        // VoiceOver's way back.
        onAccessibilityEscape={ifPresent(onBackPress)}
        style={styles.screen}
      >
        <View {...endsEarlyPresses}>
          <Backdrop present={present} blurred={customBackdrop} onPress={ifPresent(onClose)} />
          <AboveKeyboard style={styles.aboveKeyboard}>
            <MovingContent
              {...content}
              present={present}
              duration={duration}
              onSwipe={swipeDirection ? onClose : undefined}
            />
          </AboveKeyboard>
          <OverlayPlace />
        </View>
      </GestureRoot>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  aboveKeyboard: { flex: 1, pointerEvents: 'box-none' },
});
