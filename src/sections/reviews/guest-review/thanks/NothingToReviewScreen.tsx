/*
 * Shows the title it is given and a button that goes back to the previous screen; the reason for
 * having nothing to review is left to the caller's title.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { SemiBoldP } from '@/ui/text/variants';

interface NothingToReviewScreenProps {
  /**
   * Asks for `goBack` alone, so a screen of any navigator can pass its own navigation object.
   */
  navigation: { goBack: () => void };
  title: string;
}

export const NothingToReviewScreen = ({ navigation, title }: NothingToReviewScreenProps) => (
  <View style={styles.page}>
    <Icons.StarCheckIcon size={48} color={Palette.alertSuccess500} />
    <SemiBoldP align="center">{title}</SemiBoldP>
    <WideButton title="Close" onPress={() => navigation.goBack()} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 24, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
