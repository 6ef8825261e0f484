import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { RegularP, SemiBoldM1 } from '../text/variants';

/** In the place of a whole page that failed; its children are the ways on. */
export const FailurePage = ({ text, children }: PropsWithChildren<{ text: string }>) => (
  <View role="alert" style={styles.page}>
    <SemiBoldM1 align="center">Something went wrong</SemiBoldM1>
    <RegularP align="center">{text}</RegularP>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: Palette.white },
});
