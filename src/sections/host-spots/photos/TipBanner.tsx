/*
 * Shows a fixed tip whose last words open the photo guide. The link is a text nested in the
 * sentence, so it wraps with it and just those words react to a press.
 */
import { StyleSheet } from 'react-native';
import { PHOTO_GUIDE_URL } from '@/data/client/externalPages';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { links } from '@/platform/links';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { MediumP, RegularP } from '@/ui/text/variants';

export const TipBanner = () => (
  <IconTitleDescription style={styles.card}>
    <Icons.LightIcon size={24} color={Palette.alertWarning600} />
    <MediumP>Photos really matter</MediumP>
    <RegularP>
      Spot with 10+ photos earn 10x more. Read our{' '}
      <RegularP role="link" color="primaryGreen500" onPress={() => void links.open(PHOTO_GUIDE_URL)}>
        photos guidelines.
      </RegularP>
    </RegularP>
  </IconTitleDescription>
);

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
});
