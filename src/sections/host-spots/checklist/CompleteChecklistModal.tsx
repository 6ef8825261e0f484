/*
 * Draws the sheet that congratulates the host on a finished checklist. It keeps no state: the
 * props of the caller go straight to InfoSheet, and since the title comes after the spread, it
 * wins over one among those props.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { MediumP, RegularP } from '@/ui/text/variants';

export const CompleteChecklistModal = (sheet: SheetProps) => (
  <InfoSheet {...sheet} title="Congratulations!">
    <IconTitleDescription style={styles.panel}>
      <Icons.SearchBoostIcon size={24} />
      <MediumP>Your spot is more visible!</MediumP>
      <RegularP>It will appear higher up in search, effectively bringing in more guests</RegularP>
    </IconTitleDescription>
  </InfoSheet>
);

const styles = StyleSheet.create({
  panel: { marginBottom: 24, padding: 16, borderRadius: 8, backgroundColor: '#e9f3ea' },
});
