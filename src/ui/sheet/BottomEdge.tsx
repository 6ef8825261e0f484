import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { AboveKeyboard } from '@/platform/keyboard';

/** Lays its children over what stands before them, against the bottom edge, without covering the rest of it. */
export const BottomEdge = ({ children }: PropsWithChildren) => (
  <AboveKeyboard style={styles.place}>{children}</AboveKeyboard>
);

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
