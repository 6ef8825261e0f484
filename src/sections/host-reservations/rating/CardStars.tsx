import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { StarLine } from '@/ui/badges/StarLine';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { SemiBoldP } from '@/ui/text/variants';

interface CardStarsProps {
  /** Those that are saved. */
  stars?: number | null;
  /** `isLast` is false when another star was tapped since. */
  onCompleteReview: (stars: number, isLast: boolean) => void;
  editMode: boolean;
  style?: StyleProp<ViewStyle>;
}

const RATINGS = ['Very bad', 'Bad', 'Average', 'Good', 'Excellent!'];

/** So long the host sees what a tap has chosen. */
const LOOK = 500;

/** Takes a rating from one to five stars. */
export const CardStars = ({ stars, onCompleteReview, editMode, style }: CardStarsProps) => {
  const [chosen, setChosen] = useState(stars ?? 0);
  const latestTap = useRef(0);
  const isNarrow = useWindowDimensions().width < 375;

  const choose = (star: number) => {
    setChosen(star);
    latestTap.current += 1;
    const tap = latestTap.current;
    // It counts also when the host leaves before it is over.
    setTimeout(() => {
      const isLast = tap === latestTap.current;
      onCompleteReview(star, isLast);
      // From here on the review tells its stars, also when they weren't saved.
      if (isLast) setChosen(stars ?? 0);
    }, LOOK);
  };
  const question = editMode ? 'Tap to edit your rating' : 'Rate this visit';
  return (
    <View style={[styles.card, style]}>
      <SemiBoldP>{chosen && chosen !== stars ? RATINGS[chosen - 1] : question}</SemiBoldP>
      <StarLine
        rating={chosen}
        size={isNarrow ? 30 : 40}
        onStarPress={choose}
        style={isNarrow ? styles.smallStar : styles.star}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.white,
    ...headerShadowStyle,
  },
  star: { paddingHorizontal: 4 },
  smallStar: { paddingHorizontal: 7 },
});
