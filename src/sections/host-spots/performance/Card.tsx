import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Text } from '@/ui/text/Text';
import { RegularP } from '@/ui/text/variants';

interface CardProps {
  /** Shows what top spots reach. */
  top?: boolean;
  value?: number | null;
  topValue: number;
}

const twoDecimals = (value: number) => Math.round((value + Number.EPSILON) * 100) / 100;

/** One score. By its colour a host sees whether it is enough; rounding doesn't help. */
export const Card = ({ top = false, value, topValue }: CardProps) => {
  const score = value ?? 0;
  const verdict = score >= topValue ? 'alertSuccess500' : 'alertWarning500';
  return (
    <View style={styles.card}>
      <RegularP align="center">{top ? 'Top spots' : 'You'}</RegularP>
      <Text size="m1" family="Bold" align="center" color={top ? 'black' : verdict}>
        {twoDecimals(score)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1, gap: 8, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Palette.fogGray },
});
