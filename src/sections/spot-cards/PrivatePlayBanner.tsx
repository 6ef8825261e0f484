/*
 * Draws a fixed notice that a booked spot is kept for the people and dogs of that booking.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import type { Margin } from '@/ui/styles/margins';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';

/**
 * The flex of the column makes the text wrap in the width left beside the icon, and flex-start
 * keeps the icon at the first line when it does. Only the outer margin is up to the caller.
 */
export const PrivatePlayBanner = ({ margin }: { margin?: Margin }) => (
  <Row items="flex-start" self="stretch" margin={margin} style={styles.banner}>
    <Icons.DogOutlineIcon size={24} color={Palette.secondaryBlue500} />
    <Column flex={1} margin={{ left: 12 }}>
      <SemiBoldP color="secondaryBlue500">Designed for private play</SemiBoldP>
      <RegularS1 margin={{ top: 4 }}>
        Only the people and dogs in your booking are allowed in the spot during your visit.
      </RegularS1>
    </Column>
  </Row>
);

const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 8, backgroundColor: Palette.azure },
});
