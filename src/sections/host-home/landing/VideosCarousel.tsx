/*
 * Shows a carousel of thumbnails, each with a round play button that hands the film's address to
 * openOutside. Pictures and addresses live in two separate lists that are matched by position
 * alone.
 */
import { type ImageRequireSource, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HOST_VIDEO_URLS } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Carousel } from '@/ui/carousel/Carousel';
import { LoadableImage } from '@/ui/images/LoadableImage';

/**
 * Keep this in step with HOST_VIDEO_URLS: the first picture opens the address at index 0 and is
 * announced as "Play video 1". The non-null assertion at the press hides a missing address from
 * the compiler, so a new thumbnail needs its address at the same index.
 */
const THUMBNAILS: readonly ImageRequireSource[] = [
  require('../../../../assets/host-landing/video-1.jpg'),
  require('../../../../assets/host-landing/video-2.jpg'),
  require('../../../../assets/host-landing/video-3.jpg'),
];

/** Films that hosts made; they play outside the app. */
export const VideosCarousel = () => (
  <Carousel pagination="outside-dots" style={styles.carousel}>
    {THUMBNAILS.map((thumbnail, index) => (
      <View key={thumbnail} style={styles.video}>
        <LoadableImage url={thumbnail} style={StyleSheet.absoluteFill} />
        <TouchableOpacity
          accessibilityRole="link"
          aria-label={`Play video ${index + 1}`}
          onPress={() => openOutside(HOST_VIDEO_URLS[index]!)}
          style={styles.play}
        >
          <Icons.PlayIcon color={Palette.primaryGreen500} />
        </TouchableOpacity>
      </View>
    ))}
  </Carousel>
);

/**
 * The image fills the card absolutely and leaves the button as the only child in the layout, so
 * the centring places it in the middle. Half of 56 is 28, which makes the button a circle.
 */
const styles = StyleSheet.create({
  carousel: { height: 250 },
  video: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    height: 220,
    marginHorizontal: 16,
    borderRadius: 16,
  },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
