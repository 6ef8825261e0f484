/*
 * Draws a fixed panel that tells the host why the checklist is worth finishing. It takes no props
 * and holds no state; icon, question and answer go to IconTitleDescription as children, in that
 * order.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { MediumP, RegularS1 } from '@/ui/text/variants';

export const BoostBanner = () => (
  <IconTitleDescription style={styles.panel}>
    <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
    <MediumP>Why do I need this?</MediumP>
    <RegularS1 color="deepGray">
      Your spot will be boosted in our search so that more potential guests can know about it.
    </RegularS1>
  </IconTitleDescription>
);

const styles = StyleSheet.create({
  panel: { marginTop: 16, padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
});
