/*
 * Stacks the back and skip controls, an optional badge, a title and whatever children the page
 * adds. MemberHeader uses the children for its price or chip.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SemiBoldM2 } from '@/ui/text/variants';
import { HeaderControls, type HeaderControlsProps } from './HeaderControls';

/**
 * Takes over the props of HeaderControls, which are passed on untouched, so a control added there
 * is available here as well.
 */
interface RoamcardHeaderProps extends PropsWithChildren<HeaderControlsProps> {
  title: string;
  withoutBadge?: boolean;
}

/** The green panel at the top of the membership pages. */
export const RoamcardHeader = ({ title, withoutBadge, children, ...controls }: RoamcardHeaderProps) => (
  <View style={styles.panel}>
    <HeaderControls {...controls} />
    {!withoutBadge && <Icons.RoamcardIcon size={48} />}
    <SemiBoldM2 role="heading" align="center">
      {title}
    </SemiBoldM2>
    {children}
  </View>
);

/**
 * Items are centred, so HeaderControls has to stretch itself to reach both edges.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 16,
    paddingBottom: 24,
    paddingHorizontal: 16,
    backgroundColor: Palette.primaryGreen100,
  },
});
