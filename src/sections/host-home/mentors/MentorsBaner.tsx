/*
 * Draws a bordered card that invites a host to become a mentor; it keeps no state and hands a
 * press on its button to the parent through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

export const MentorsBaner = ({ onPress }: { onPress: () => void }) => (
  <Row self="stretch" items="flex-start" style={styles.banner}>
    <Icons.MentorsBadgeIcon color={Palette.primaryGreen500} />
    <View style={styles.texts}>
      <SemiBoldP>Become a host mentor!</SemiBoldP>
      <RegularP>Pay it forward by helping new hosts get started</RegularP>
      <SecondaryButton title="Sign up" onPress={onPress} style={styles.button} />
    </View>
  </Row>
);

/**
 * `flex: 1` gives the texts the width left beside the icon, so the sentence wraps there, while
 * `alignSelf` keeps the button from stretching across that column.
 */
const styles = StyleSheet.create({
  banner: {
    gap: 16,
    marginBottom: 24,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.showWhite,
  },
  texts: { flex: 1, gap: 4 },
  button: { alignSelf: 'flex-start', marginTop: 12, backgroundColor: Palette.white },
});
