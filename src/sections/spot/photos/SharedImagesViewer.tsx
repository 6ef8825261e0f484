/*
 * Lays photos side by side in a zoomable gallery and covers it with a still picture of the first
 * one until that photo has loaded. The outer view's layout sets `area`, without which neither the
 * gallery nor the still picture is drawn. Once the first photo reports the end of its loading, a
 * timer takes the still picture away. A swipe down reaches `onSwipeDown` by two ways, the
 * gallery's own vertical pull and the pointer events of the outer view, and both measure it
 * against the same distance.
 */
import { Image } from 'expo-image';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type PointerEvent, Pressable, StyleSheet, View } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { Gallery, type GalleryRefType, type VerticalPullOptions } from 'react-native-zoom-toolkit';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import type { Photo } from '@/data/operations/records';
import { getCroppedImage } from '@/data/rules/images';
import { getImageSize, type Size } from './photoSizes';
import { ViewerPhoto } from './ViewerPhoto';

/** The viewer flickers until it has measured itself and drawn its first photo. */
const SETTLING = 400;
/**
 * A pull has to pass this distance: one of exactly 50 does nothing yet.
 */
const FAR_ENOUGH = 50;

interface SharedImagesViewerProps {
  images: readonly Photo[];
  /**
   * The gallery takes it as its starting place only, but the two edge buttons count from it at
   * each drawing. The owner therefore has to pass back what `onChange` reports, or the buttons
   * keep leading to the neighbours of an earlier photo.
   */
  index: number;
  /** Stands in for the first photo until the viewer shows it. */
  initialImage: SpotPhotosParams['PhotoViewer']['initialImage'];
  onChange: (index: number) => void;
  onSwipeDown: () => void;
}

/** Photos side by side, to zoom into. */
export const SharedImagesViewer = ({
  images,
  index,
  initialImage,
  onChange,
  onSwipeDown,
}: SharedImagesViewerProps) => {
  const gallery = useRef<GalleryRefType>(null);
  // Undefined until the first layout.
  const [area, setArea] = useState<Size>();
  const [hidden, setHidden] = useState(true);
  const [hasFirstPhoto, setHasFirstPhoto] = useState(false);
  const [showsPlaceholder, setShowsPlaceholder] = useState(true);

  // Counts from mounting, not from the layout, and runs once. Meanwhile the gallery is mounted but
  // transparent, so that it can measure and load.
  useEffect(() => {
    const timer = setTimeout(() => setHidden(false), SETTLING);
    return () => clearTimeout(timer);
  }, []);
  // Waits once more after the loading, so that the still picture goes only when the photo beneath
  // has had time to appear. A photo that fails to load ends its loading too, so the still picture
  // doesn't stay for good.
  useEffect(() => {
    if (!hasFirstPhoto) return undefined;
    const timer = setTimeout(() => setShowsPlaceholder(false), SETTLING);
    return () => clearTimeout(timer);
  }, [hasFirstPhoto]);

  const renderItem = useCallback(
    ({ id, url }: Photo) =>
      area ? (
        <ViewerPhoto
          url={url ?? ''}
          area={area}
          onLoadEnd={() => {
            // Neighbours within the gallery's window load as well and may be done sooner, so the
            // photo is told by its id.
            if (id === initialImage.id) setHasFirstPhoto(true);
          }}
        />
      ) : (
        <View />
      ),
    [area, initialImage.id],
  );

  const pullDown = useCallback(
    ({ translateY, released }: VerticalPullOptions) => {
      'worklet';
      // A worklet runs on the UI thread and can't call a React callback directly, so the call is
      // handed to the JS thread. What counts is where the finger lets go: a pull of 80 that
      // returns to 30 is dropped.
      if (released && translateY > FAR_ENOUGH) scheduleOnRN(onSwipeDown);
    },
    [onSwipeDown],
  );

  // A browser can't tell how fast a pull begins, so that the viewer takes most of them for attempts to move the photo.
  const start = useRef<{ clientX: number; clientY: number }>(undefined);
  // A second finger isn't primary and clears the start, so lifting the fingers after a pinch can't
  // pass for a pull.
  const beginPull = ({ nativeEvent }: PointerEvent) => {
    // Two fingers zoom.
    start.current = nativeEvent.isPrimary ? nativeEvent : undefined;
  };
  const endPull = ({ nativeEvent: { clientX, clientY } }: PointerEvent) => {
    // On an enlarged photo a drag moves the photo, so only one at its plain scale can be pulled
    // down.
    if (!start.current || gallery.current?.getState().scale !== 1) return;
    const distance = clientY - start.current.clientY;
    // Must go down further than aside: 60 down and 20 aside counts, 60 down and 70 aside is a
    // swipe to another photo. An upward pull gives a negative distance and never counts.
    if (distance > FAR_ENOUGH && distance > Math.abs(clientX - start.current.clientX)) onSwipeDown();
  };

  // Holds "100%" strings while the photo's size or the area is unknown. That is why the height is
  // checked for being a number before it is doubled for the crop.
  const placeholder = getImageSize(initialImage.size, area);
  // Beneath the photos, whose edges take the same taps: for keyboards and screen readers.
  const step = (label: string, next: number, side: object) =>
    images[next] && (
      <Pressable
        role="button"
        aria-label={label}
        onPress={() => gallery.current?.setIndex(next)}
        style={[styles.edge, side]}
      />
    );

  // Past either end `images[next]` is undefined, so the first photo has no previous button and the
  // last one no next button.
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      onPointerDown={beginPull}
      onPointerUp={endPull}
    >
      {step('Previous photo', index - 1, styles.left)}
      {step('Next photo', index + 1, styles.right)}
      {area && (
        <View style={[StyleSheet.absoluteFill, hidden && styles.hidden]}>
          <Gallery
            ref={gallery}
            data={images as Photo[]}
            initialIndex={index}
            keyExtractor={(photo, place) => photo.id ?? String(place)}
            renderItem={renderItem}
            windowSize={3}
            maxScale={4}
            onIndexChange={onChange}
            onVerticalPull={pullDown}
          />
        </View>
      )}
      {area && showsPlaceholder && (
        <View style={styles.placeholder}>
          <Image
            accessibilityLabel=""
            source={getCroppedImage(
              initialImage.url,
              typeof placeholder.height === 'number' ? Math.round(2 * placeholder.height) : undefined,
            )}
            contentFit="contain"
            style={placeholder}
          />
        </View>
      )}
    </View>
  );
};

/**
 * The still picture lets touches through, so the gallery beneath can be used while it is still
 * covered.
 */
const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  hidden: { opacity: 0 },
  placeholder: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  edge: { position: 'absolute', top: 0, bottom: 0, width: 44 },
  left: { left: 0 },
  right: { right: 0 },
});
