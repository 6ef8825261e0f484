/*
 * Shows a centred placeholder where there are no reviews to list: a star, a bold title, a line of
 * text and then the caller's children, if there are some, set apart by the same gap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface NoReviewsProps {
  title: string;
  text: string;
  children?: ReactNode;
}

export const NoReviews = ({ title, text, children }: NoReviewsProps) => (
  <View style={styles.block}>
    <Icons.StarOutlineIcon size={32} color={Palette.lightGray} />
    <SemiBoldP align="center">{title}</SemiBoldP>
    <RegularP align="center">{text}</RegularP>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12, paddingVertical: 48, paddingHorizontal: 16 },
});
