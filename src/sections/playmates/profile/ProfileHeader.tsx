import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Text } from '@/ui/text/Text';

/** The tab's stack has no headers, so its pages bring their own. */
export const ProfileHeader = ({ title }: { title?: string | null }) => {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Back"
          hitSlop={BACK_AREA}
          onPress={navigation.goBack}
        >
          <Icons.ChevronLeftIcon size={24} color={Palette.deepGray} />
        </TouchableOpacity>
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

const BACK_AREA = { left: 16, right: 10, top: 10, bottom: 10 };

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
