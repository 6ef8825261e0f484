import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { documentTitle, NO_TITLE } from '../start/documentTitle';

/** Who types goes on typing, and a tab that was pressed stays in use. */
const KEEPING_FOCUS = 'input, textarea, select, [role=tab]';

/** Tabs that aren't open, and what lies under a modal, are drawn all the same. */
const OUT_OF_REACH = { inert: true };

/** The navigation tells it before it knows of the routes inside of a new one. */
const showTitle = () => {
  document.title = documentTitle(navigationRef.getCurrentOptions(), navigationRef.getCurrentRoute());
};

/**
 * Gives the focus of the keyboard to a screen that has come into view, which makes screen readers say its title. In one
 * that comes back, the button that led away gets it. The same goes for the screen below an alert or a sheet when the
 * focus has nowhere else to return to.
 */
export const ScreenFocus = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused();
  const view = useRef<View>(null);
  const opener = useRef<HTMLElement>(null);

  // Before the browser takes the focus from what is out of reach.
  useLayoutEffect(() => {
    if (!isFocused) return;
    const screen = view.current as unknown as HTMLElement;
    const takeFocus = () => {
      const { activeElement } = document;
      showTitle();
      // The screen inside will take it.
      if (document.title === NO_TITLE || screen.contains(activeElement)) return;
      if (activeElement?.matches(KEEPING_FOCUS) && activeElement.checkVisibility()) return;
      screen.ariaLabel = document.title;
      // A reader would say it again with each thing inside.
      screen.addEventListener('focusout', () => (screen.ariaLabel = null), { once: true });
      opener.current?.focus({ preventScroll: true });
      opener.current = null;
      if (!screen.contains(document.activeElement)) screen.focus({ preventScroll: true });
    };
    const takeLostFocus = () => {
      if (document.activeElement === document.body) takeFocus();
    };

    // The screen before is still to go, and the navigation to learn of the routes inside.
    const frame = requestAnimationFrame(() => setTimeout(takeFocus));
    const releases = (['state', 'options'] as const).map((change) =>
      navigationRef.addListener(change, () => requestAnimationFrame(showTitle)),
    );
    // Alerts, sheets and menus stand beside the app, and have the focus until they are gone.
    const overlays = new MutationObserver(takeLostFocus);
    overlays.observe(document.body, { childList: true });
    return () => {
      cancelAnimationFrame(frame);
      releases.forEach((release) => release());
      overlays.disconnect();
      opener.current = screen.querySelector('[role]:focus');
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
