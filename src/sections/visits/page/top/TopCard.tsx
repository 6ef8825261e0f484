import { StyleSheet, View, type ViewProps } from 'react-native';
import { Palette } from '@/palette';
import { cardShadowStyle } from '@/ui/styles/shadows';

/** The white card over the lower edge of the spot's picture. */
export const TopCard = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 8, backgroundColor: Palette.white, ...cardShadowStyle },
});
