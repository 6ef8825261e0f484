import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

/** Who types goes on typing, and a tab that was pressed stays in use. */
const KEEPING_FOCUS = 'input, textarea, select, [role=tab]';

/** Tabs that aren't open, and what lies under a modal, are drawn all the same. */
const OUT_OF_REACH = { inert: true };

/**
 * Gives the focus of the keyboard to a screen that has come into view, which makes screen readers say its title. The
 * same goes for the screen below an alert when the focus has nowhere else to return to.
 */
export const ScreenFocus = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused();
  const view = useRef<View>(null);

  useEffect(() => {
    if (!isFocused) return;
    const takeFocus = () => {
      const screen = view.current as unknown as HTMLElement | null;
      const { activeElement, title } = document;
      if (!screen || screen.contains(activeElement)) return;
      if (activeElement?.matches(KEEPING_FOCUS) && activeElement.checkVisibility()) return;
      screen.ariaLabel = title;
      // A reader would say it again with each thing inside.
      screen.addEventListener('blur', () => (screen.ariaLabel = null), { once: true });
      screen.focus({ preventScroll: true });
    };
    const takeLostFocus = () => {
      if (document.activeElement === document.body) takeFocus();
    };

    // The screen before is still to go, and the title to change.
    const frame = requestAnimationFrame(takeFocus);
    document.addEventListener('close', takeLostFocus, { capture: true });
    return () => {
      cancelAnimationFrame(frame);
      document.removeEventListener('close', takeLostFocus, { capture: true });
    };
  }, [isFocused]);

  return (
    <View ref={view} role="group" tabIndex={-1} {...(!isFocused && OUT_OF_REACH)} style={styles.screen}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
