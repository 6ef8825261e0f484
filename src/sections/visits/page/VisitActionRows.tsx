/*
 * Offers two rows for a visit, one to book another time and one to change the booking. Both fill
 * the same private row with their own icon and texts, and pass the caller's press handler straight
 * to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS2, SemiBoldP } from '@/ui/text/variants';

/**
 * The children are stacked in one column, so a row may have one line of text or two.
 */
interface VisitActionRowProps {
  icon: ReactNode;
  onPress: () => void;
  children: ReactNode;
}

/** A grey row that leads to another screen. */
const VisitActionRow = ({ icon, onPress, children }: VisitActionRowProps) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>{children}</View>
    <Icons.ChevronRightIcon color={Palette.lightGray} />
  </Row>
);

/**
 * This icon is 20 wide in a column of 24, so centring leaves 2 on each side.
 */
export const BookAnotherTimeItem = ({ onPress }: { onPress: () => void }) => (
  <VisitActionRow icon={<Icons.CalendarOutlineIcon size={20} color={Palette.deepGray} />} onPress={onPress}>
    <SemiBoldP>Book another time</SemiBoldP>
  </VisitActionRow>
);

export const ModifyExtendItem = ({ onPress }: { onPress: () => void }) => (
  <VisitActionRow icon={<Icons.EditCalendarIcon />} onPress={onPress}>
    <RegularS2>Need to make changes to your booking?</RegularS2>
    <SemiBoldP>Modify/extend booking</SemiBoldP>
  </VisitActionRow>
);

const styles = StyleSheet.create({
  row: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
  // Icons of different sizes stand below one another.
  icon: { alignItems: 'center', width: 24 },
  texts: { flex: 1 },
});
