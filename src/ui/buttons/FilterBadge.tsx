import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Text } from '../text/Text';

/** The number of chosen filters, at the corner of the button that opens them. */
export const FilterBadge = ({ count, show }: { count?: number | string; show?: boolean }) =>
  show && (
    <View style={styles.badge}>
      <Text size="xs" family="SemiBold" color="white" align="center">
        {count}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  badge: {
    pointerEvents: 'none',
    position: 'absolute',
    top: -5,
    right: -5,
    zIndex: 1,
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: Palette.primaryGreen500,
  },
});
