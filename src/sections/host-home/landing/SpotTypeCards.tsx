/*
 * Stacks one picture card for each entry of SPOT_TYPES, the list kept by the home section, so a
 * change there shows here too.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { SPOT_TYPES } from '@/sections/home/spotTypes';
import { SemiBoldP } from '@/ui/text/variants';

export const SpotTypeCards = () => (
  <View style={styles.cards}>
    {SPOT_TYPES.map(({ name, image }) => (
      <View key={name} style={styles.card}>
        <Image accessibilityLabel="" source={image} contentFit="cover" style={styles.picture} />
        <SemiBoldP align="center">{name}</SemiBoldP>
      </View>
    ))}
  </View>
);

/**
 * Only the card has rounded corners; its overflow clips the picture to them.
 */
const styles = StyleSheet.create({
  cards: { gap: 16 },
  card: { gap: 12, paddingBottom: 12, overflow: 'hidden', borderRadius: 16, backgroundColor: Palette.white },
  picture: { width: '100%', height: 200 },
});
