/*
 * Draws a pressable row with the number of a spot's photos and, below it, a strip of up to four
 * square tiles. The length of the list from getSpotImages decides the count, whether there is a
 * strip at all, and what stands in the last tile.
 */
import pluralize from 'pluralize';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { getSpotImages, type SpotPhotos } from '@/data/rules/spots/spots';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { LoadablePlaceholderImage } from '@/ui/images/LoadablePlaceholderImage';
import { Row } from '@/ui/layout/Row';
import { IconTextLine } from '@/ui/rows/IconTextLine';
import { MediumP, RegularP } from '@/ui/text/variants';

interface SpotImagesProps {
  spot: SpotPhotos;
  onPress: () => void;
}

const SHOWN = 3;

/** The row that leads to the photos, with the first ones. */
export const SpotImages = ({ spot, onPress }: SpotImagesProps) => {
  const { width } = useWindowDimensions();
  // Four tiles and three gaps come to the width less 32. At a width of 400 a side is 336 / 4 - 6 =
  // 78, and 4 * 78 + 56 = 368.
  const side = (width - 64) / 4 - 6;
  const tile = [styles.tile, { width: side, height: side }];
  const images = getSpotImages(spot);
  // Exactly four images are all shown, as a "+1" would take the place of the one photo it stands
  // for. Five give three photos and "+2"; two give two photos and a blank white tile.
  const isLastShown = images.length === SHOWN + 1;

  // The index is part of the key because the same address may be in the list twice.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.block}>
      <Row self="stretch">
        <IconTextLine icon={<Icons.PhotoIcon size={24} />} title="Photos" />
        <RegularP color="mediumGray">{pluralize('photo', images.length, true)}</RegularP>
        <Icons.ChevronRightIcon color={Palette.lightGray} />
      </Row>
      {images.length > 0 && (
        <Row self="stretch" style={styles.strip}>
          {images.slice(0, isLastShown ? SHOWN + 1 : SHOWN).map((image, index) => (
            <LoadablePlaceholderImage key={[index, image].join(' ')} uri={image} cropped style={tile} />
          ))}
          {!isLastShown && (
            <View style={[tile, images.length <= SHOWN && styles.none]}>
              {images.length > SHOWN && <MediumP>+{images.length - SHOWN}</MediumP>}
            </View>
          )}
        </Row>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  none: { backgroundColor: Palette.white },
  block: { gap: 16, paddingVertical: 16 },
  // Four tiles fill the page's width.
  strip: { gap: 56 / 3 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Palette.showWhite,
  },
});
