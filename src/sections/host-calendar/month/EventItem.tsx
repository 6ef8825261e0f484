/*
 * Draws a bar with a number in a cell of the month, green for reservations and gray for blocks.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { SemiBoldS2 } from '@/ui/text/variants';

interface EventItemProps {
  /**
   * Compared with 0 before drawing, as a bare 0 would be rendered as text outside a text element,
   * which React Native refuses.
   */
  count: number;
  type: 'reservation' | 'block';
}

/** How many visits or blocks a day has. */
export const EventItem = ({ count, type }: EventItemProps) =>
  count > 0 && (
    <View style={[styles.bar, type === 'reservation' && styles.reservation]}>
      <SemiBoldS2 align="center" color={type === 'reservation' ? 'white' : 'deepGray'}>
        {count}
      </SemiBoldS2>
    </View>
  );

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', borderRadius: 2, backgroundColor: Palette.fogGray },
  reservation: { backgroundColor: Palette.primaryGreen500 },
});
