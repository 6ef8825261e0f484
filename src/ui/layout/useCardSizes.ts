import { useWindowDimensions } from 'react-native';
import { CARD_MARGINS } from '@/data/rules/measures';

/** For cards in a strip, which can't be as wide as what they stand in. They follow the window when it turns. */
export const useCardSizes = () => {
  const { width } = useWindowDimensions();
  /** With its margins a card is as wide as the window, so that a strip shows one at a time. */
  const cardWidth = width - 2 * CARD_MARGINS;
  /** Leaves the beginning of the next one in sight. */
  const itemWidth = cardWidth * 0.85;
  return { cardWidth, itemWidth };
};
