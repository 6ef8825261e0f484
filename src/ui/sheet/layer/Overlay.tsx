import { type PropsWithChildren, type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { AboveKeyboard } from '@/platform/keyboard';

/** Lays its children over what stands before them, against the bottom edge, without covering the rest of it. */
export const BottomEdge = ({ children }: PropsWithChildren) => (
  <AboveKeyboard style={styles.place}>{children}</AboveKeyboard>
);

interface Overlay {
  /** The open sheets, the uppermost last. */
  sheets: readonly string[];
  content: ReactNode;
}

let overlay: Overlay = { sheets: [], content: null };
const listeners = new Set<() => void>();

const change = (changed: Partial<Overlay>) => {
  overlay = { ...overlay, ...changed };
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const useOverlay = () => useSyncExternalStore(subscribe, () => overlay);

/** Stands in each sheet. */
export const OverlayPlace = () => {
  const id = useId();
  useEffect(() => {
    change({ sheets: [...overlay.sheets, id] });
    return () => change({ sheets: overlay.sheets.filter((sheet) => sheet !== id) });
  }, [id]);

  const { sheets, content } = useOverlay();
  return sheets.at(-1) === id && content ? <BottomEdge>{content}</BottomEdge> : null;
};

/**
 * Draws the app's own message at the bottom edge, over all else and without keeping the user from going on. An open
 * sheet's window covers what is drawn with the screens, so the message is drawn in the sheet then.
 */
export const Overlay = ({ children }: PropsWithChildren) => {
  useEffect(() => {
    change({ content: children });
    return () => change({ content: null });
  }, [children]);

  return useOverlay().sheets.length ? null : <BottomEdge>{children}</BottomEdge>;
};

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
