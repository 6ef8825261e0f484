import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { documentTitle } from '../start/documentTitle';

/** Who types goes on typing, and a tab that was pressed stays in use. */
const KEEPING_FOCUS = 'input, textarea, select, [role=tab]';

/** Tabs that aren't open, and what lies under a modal, are drawn all the same. */
const OUT_OF_REACH = { inert: true };

/**
 * Gives the focus of the keyboard to a screen that has come into view, which makes screen readers say its title. The
 * same goes for the screen below an alert or a sheet when the focus has nowhere else to return to.
 */
export const ScreenFocus = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused();
  const view = useRef<View>(null);

  useEffect(() => {
    if (!isFocused) return;
    const takeFocus = () => {
      const screen = view.current as unknown as HTMLElement | null;
      const { activeElement } = document;
      // The navigation tells it before it knows of the routes inside of a new one.
      const title = documentTitle(navigationRef.getCurrentOptions(), navigationRef.getCurrentRoute());
      document.title = title;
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
    // Alerts, sheets and menus stand beside the app, and have the focus until they are gone.
    const overlays = new MutationObserver(takeLostFocus);
    overlays.observe(document.body, { childList: true });
    return () => {
      cancelAnimationFrame(frame);
      overlays.disconnect();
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
