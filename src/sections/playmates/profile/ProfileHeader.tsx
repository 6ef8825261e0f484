/*
 * Draws a page's own header row: a back button, a title cut to one line and an empty space on the
 * right. The title may be missing, which leaves the button in place.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { BackButton } from '@/ui/buttons/BackButton';
import { Text } from '@/ui/text/Text';

/** The tab's stack has no headers, so its pages bring their own. */
export const ProfileHeader = ({ title }: { title?: string | null }) => {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <BackButton onPress={navigation.goBack} />
      </View>
      <View style={styles.title}>
        <Text role="heading" size="s1" family="Medium" align="center" numberOfLines={1}>
          {title}
        </Text>
      </View>
      <View style={styles.side} />
    </View>
  );
};

/**
 * The sides take 2 parts each and the title 5, so the title has 5/9 of the inner width. The empty
 * right side balances the button; without it the title would be off centre.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 24,
    backgroundColor: Palette.white,
  },
  side: { flex: 2, alignItems: 'flex-start' },
  title: { flex: 5 },
});
