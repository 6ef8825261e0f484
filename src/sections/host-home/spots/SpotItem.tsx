/*
 * Draws a spot as a card: the picture with its layers on top, and the facts below. The layers
 * depend on `title`, `publishedAt`, `live` and `thumbPhoto`, and the whole card is one link.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { HostSpotSummary } from '@/data/operations/spots/hostSpots';
import { Palette } from '@/palette';
import { SpotMetaChips } from '@/ui/badges/SpotMetaChips';
import { SpotImage } from '@/ui/images/SpotImage';
import { Text } from '@/ui/text/Text';
import { SemiBoldP } from '@/ui/text/variants';

interface SpotItemProps {
  spot: HostSpotSummary;
  onPress: () => void;
}

/**
 * Sits on a half-transparent strip along the bottom of the picture, so white letters stay readable
 * on a bright photo.
 */
const Title = ({ children }: { children: string }) => (
  <View style={styles.title}>
    <SemiBoldP color="white">{children}</SemiBoldP>
  </View>
);

/** Darkens the picture of a spot that guests don't find. One that isn't titled or live also says why. */
const CompleteOverlay = ({ spot: { title, live, publishedAt, thumbPhoto } }: { spot: HostSpotSummary }) => (
  <View style={[styles.overlay, !thumbPhoto && styles.opaque]}>
    {(!title || !live) && (
      <Text size="m1" family="Medium" color="white" align="center">
        {publishedAt ? 'Inactive spot' : 'Complete spot'}
      </Text>
    )}
  </View>
);

/**
 * The overlay is left out only if the spot is both published and live. Published but not live
 * gives 'Inactive spot'; a titled draft that isn't live gives 'Complete spot'; a titled draft
 * marked live is darkened without words. The title comes after the overlay so that it is painted
 * above it.
 */
export const SpotItem = ({ spot, onPress }: SpotItemProps) => (
  <TouchableOpacity accessibilityRole="link" onPress={onPress} style={styles.card}>
    <View>
      <SpotImage spot={spot} style={styles.picture} />
      {!(spot.publishedAt && spot.live) && <CompleteOverlay spot={spot} />}
      {!!spot.title && <Title>{spot.title}</Title>}
    </View>
    <View style={styles.facts}>
      <SpotMetaChips spot={spot} />
    </View>
  </TouchableOpacity>
);

/**
 * The picture and the overlay repeat the card's radius of 10 at the top because the card doesn't
 * clip its children; without it their corners would stick out over the border.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 24, borderWidth: 1, borderRadius: 10, borderColor: Palette.fogGray },
  picture: { width: '100%', height: 240, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: 'rgba(0,0,0,.7)',
  },
  // The drawing of a missing picture would show through the words.
  opaque: { backgroundColor: '#4d4d4d' },
  title: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 16,
    backgroundColor: 'rgba(0,0,0,.5)',
  },
  facts: { padding: 16 },
});
