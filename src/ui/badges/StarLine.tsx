import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { roundRating } from '@/data/rules/formats';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { type Star, starsOf } from './starsOf';

interface StarLineProps {
  rating?: number | null;
  size?: number;
  onStarPress?: (star: number) => void;
  /** Of each star's box. */
  style?: StyleProp<ViewStyle>;
}

/** Shows a rating, and takes one when it has something to do with it. */
export const StarLine = ({ rating, size = 16, onStarPress, style }: StarLineProps) => (
  <View
    accessible={!onStarPress}
    role={onStarPress ? 'group' : 'img'}
    aria-label={`${Number(roundRating(rating ?? 0))} of 5 stars`}
    style={styles.line}
  >
    {starsOf(rating).map((star, index) =>
      onStarPress ? (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          aria-label={`${index + 1} of 5`}
          hitSlop={{ top: 14, bottom: 14 }}
          disabled={star === 'half'}
          onPress={() => onStarPress(index + 1)}
          style={style}
        >
          {drawing(star, size)}
        </TouchableOpacity>
      ) : (
        // A button would keep presses from what the stars stand on, also a disabled one.
        <View key={index} style={style}>
          {drawing(star, size)}
        </View>
      ),
    )}
  </View>
);

const drawing = (star: Star, size: number) => {
  if (star === 'half') return <Icons.StarHalfIcon size={size} />;
  return <Icons.StarIcon size={size} color={star === 'full' ? Palette.alertWarning500 : Palette.softGray} />;
};

const styles = StyleSheet.create({ line: { flexDirection: 'row' } });
