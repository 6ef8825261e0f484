import type { ReactNode } from 'react';
import { Dimensions, Modal, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { useBack } from '../sheet/layer/useBack';
import { useOnScreen } from '../sheet/layer/useOnScreen';
import { cardShadowStyle } from '../styles/shadows';

export type MenuPlace = { left: number; top: number } | { left: number; bottom: number };

interface FloatingMenuProps {
  place: MenuPlace;
  width: number;
  'aria-label'?: string;
  onClose: () => void;
  children: ReactNode;
}

const SCREEN_EDGE = 16;

/** Finds the place for a menu of that width: below what it belongs to, or above it in the lower half of the screen. */
export const findPlace = (owner: View | null, width: number, setPlace: (place: MenuPlace) => void) => {
  const screen = Dimensions.get('window');
  owner?.measureInWindow((x, y, _, height) => {
    const left = Math.max(SCREEN_EDGE, Math.min(x, screen.width - width - SCREEN_EDGE));
    const isInLowerHalf = y + height / 2 > screen.height / 2;
    setPlace(isInLowerHalf ? { left, bottom: screen.height - y } : { left, top: y + height });
  });
};

const takeTouch = () => true;

/** A small menu over the page. A press elsewhere closes it. */
export const FloatingMenu = ({ place, width, 'aria-label': name, onClose, children }: FloatingMenuProps) => {
  const onScreen = useOnScreen(true);
  useBack(onScreen, onClose);
  if (!onScreen) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={name}
      onRequestClose={onClose}
    >
      {/* The keyboard and screen readers close the menu by Escape or "back". */}
      <View
        aria-hidden
        onStartShouldSetResponder={takeTouch}
        onResponderRelease={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View role="menu" style={[styles.menu, { width }, place]}>
        {children}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  menu: { ...cardShadowStyle, position: 'absolute', borderRadius: 8, backgroundColor: Palette.white },
});
