/*
 * Lays out a pressable row: an icon, the caller's texts and a chevron. The whole row takes the
 * press, so the children need no handlers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';

interface VisitActionRowProps {
  icon: ReactNode;
  onPress: () => void;
  children: ReactNode;
}

/** A grey row that leads to another screen. */
export const VisitActionRow = ({ icon, onPress, children }: VisitActionRowProps) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>{children}</View>
    <Icons.ChevronRightIcon color={Palette.lightGray} />
  </Row>
);

/**
 * The text column takes the free width, which keeps the chevron at the right edge however short
 * the text is.
 */
const styles = StyleSheet.create({
  row: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
  // Icons of different sizes stand below one another.
  icon: { alignItems: 'center', width: 24 },
  texts: { flex: 1 },
});
