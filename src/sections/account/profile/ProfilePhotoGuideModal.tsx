/*
 * Shows fixed advice about profile pictures in an info sheet. The caller's sheet props are passed
 * on whole, so opening and closing stay with the caller, while `title` comes after them and wins.
 * The size limit is only text for the reader.
 */
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { StyleSheet, View } from 'react-native';
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { MediumP, RegularP } from '@/ui/text/variants';

/** Says what a good profile picture is. */
export const ProfilePhotoGuideModal = (sheet: SheetProps) => (
  <InfoSheet {...sheet} title="Profile picture guidelines">
    <View style={styles.texts}>
      <MediumP>Please upload a profile picture where your face is clearly visible.</MediumP>
      <RegularP>
        Sharing a clear image of yourself helps to build trust within the Fennock Community, and helps Hosts
        and Guests recognize each other when meeting on properties.
      </RegularP>
      <RegularP color="mediumGray">Maximum file size: 10 Mb</RegularP>
    </View>
  </InfoSheet>
);

const styles = StyleSheet.create({
  texts: { gap: 16, marginBottom: 24 },
});
