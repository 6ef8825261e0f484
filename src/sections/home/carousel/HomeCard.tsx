import { StyleSheet, TouchableOpacity, type ViewProps } from 'react-native';
import { CARD_BOTTOM, CARD_MARGINS } from '@/data/rules/measures';
import { Palette } from '@/palette';
import { cardShadowStyle } from '@/ui/styles/shadows';

interface HomeCardProps extends Pick<ViewProps, 'style' | 'children'> {
  onPress?: () => void;
}

/**
 * A card of the carousel. What can be pressed inside of it says what the card itself does too, so screen readers and
 * the keyboard go there.
 */
export const HomeCard = ({ onPress, style, children }: HomeCardProps) => (
  <TouchableOpacity
    accessible={false}
    focusable={false}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.card, style]}
  >
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    justifyContent: 'space-between',
    height: 174,
    marginHorizontal: CARD_MARGINS,
    marginBottom: CARD_BOTTOM + 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
});
