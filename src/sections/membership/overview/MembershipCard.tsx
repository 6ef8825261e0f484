/*
 * Draws the frame shared by the overview's cards: a coloured top with icon and heading, and below
 * it whatever children the caller passes.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SemiBoldM2 } from '@/ui/text/variants';

/** The card that a membership, or the lack of one, is told on. */
export const MembershipCard = ({ children }: PropsWithChildren) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <Icons.RoamcardIcon size={48} />
      <SemiBoldM2 role="heading">Fennock Membership</SemiBoldM2>
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * `overflow: 'hidden'` cuts the coloured top to the card's round corners; without it the square
 * corners of the top would stick out over the border.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 32,
    marginHorizontal: 24,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
  top: { alignItems: 'center', gap: 8, padding: 24, backgroundColor: Palette.primaryGreen100 },
  content: { alignItems: 'center', gap: 12, padding: 16 },
});
