import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';

/** A tinted box that says what becomes of the answers below it. */
export const PrivacyNote = ({ icon, children }: PropsWithChildren<{ icon: ReactNode }>) => (
  <View style={styles.box}>
    {icon}
    <View style={styles.texts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.transparentGreen10,
  },
  texts: { flex: 1, gap: 4 },
});
