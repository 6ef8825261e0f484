import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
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
export const HomeCard = ({ onPress, style, children }: HomeCardProps) => {
  const look = [styles.card, style];
  // A disabled touchable would call what is inside of it disabled too.
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <TouchableOpacity accessible={false} focusable={false} onPress={onPress} style={look}>
      {children}
    </TouchableOpacity>
  );
};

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
