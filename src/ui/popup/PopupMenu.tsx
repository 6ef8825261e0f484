import { type ReactNode, useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Palette } from '@/palette';
import { useBack } from '../sheet/useBack';
import { cardShadowStyle } from '../styles/shadows';

interface PopupMenuProps {
  /** Drawn inside the button that opens the menu. */
  anchor: ReactNode;
  'aria-label'?: string;
  /** Of that button. */
  style?: StyleProp<ViewStyle>;
  /** Of the menu. */
  width: number;
  children: (close: () => void) => ReactNode;
}

type Place = { left: number; top: number } | { left: number; bottom: number };

const SCREEN_EDGE = 16;

/** A button with a small menu beside it. A press elsewhere closes the menu. */
export const PopupMenu = ({ anchor, 'aria-label': name, style, width, children }: PopupMenuProps) => {
  const screen = useWindowDimensions();
  const button = useRef<View>(null);
  const [place, setPlace] = useState<Place>();

  const open = () =>
    button.current?.measureInWindow((x, y, _, height) => {
      const left = Math.max(SCREEN_EDGE, Math.min(x, screen.width - width - SCREEN_EDGE));
      const isInLowerHalf = y + height / 2 > screen.height / 2;
      setPlace(isInLowerHalf ? { left, bottom: screen.height - y } : { left, top: y + height });
    });
  const close = () => setPlace(undefined);
  useBack(!!place, close);

  return (
    <>
      <TouchableOpacity
        ref={button}
        accessibilityRole="button"
        aria-label={name}
        aria-expanded={!!place}
        hitSlop={10}
        onPress={open}
        style={style}
      >
        {anchor}
      </TouchableOpacity>
      {place && (
        <Modal
          transparent
          statusBarTranslucent
          navigationBarTranslucent
          aria-label={name}
          onRequestClose={close}
        >
          {/* The keyboard and screen readers close the menu by Escape or "back". */}
          <Pressable aria-hidden focusable={false} onPress={close} style={StyleSheet.absoluteFill} />
          <View role="menu" style={[styles.menu, { width }, place]}>
            {children(close)}
          </View>
        </Modal>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  menu: { ...cardShadowStyle, position: 'absolute', borderRadius: 8, backgroundColor: Palette.white },
});
