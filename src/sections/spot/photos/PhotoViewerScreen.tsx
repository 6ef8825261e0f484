/*
 * Shows photos full size, one at a time, with caption and credit. The index lives in the route's
 * parameters: a swipe calls `show`, which tells the opener and then writes the new index back, and
 * that redraws the viewer, the caption and the header. Swiping down closes the screen.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { Palette } from '@/palette';
import { RegularS1 } from '@/ui/text/variants';
import { SharedImagesViewer } from './SharedImagesViewer';
import { SubmittedBy } from './SubmittedBy';

/** One photo at a time. The header and the list beneath follow the one that shows. */
export const PhotoViewerScreen = ({
  route,
  navigation,
}: GuestScreenProps<'PhotoViewer', SpotPhotosParams>) => {
  const { index, initialImage, onIndexChange } = route.params;
  // Held from the first render, so later changes of the parameter don't alter the photos or their
  // count.
  const [images] = useState(route.params.images);
  const { bottom } = useSafeAreaInsets();
  const photo = images[index];

  // The viewer keeps the function that it was given first, and reports that photo too.
  const shown = useRef(index);
  const show = useCallback(
    (next: number) => {
      // Drops a repeated report, such as that of the opening photo, before it reaches the opener
      // or the parameters.
      if (next === shown.current) return;
      shown.current = next;
      onIndexChange(next);
      // Counted from one: index 8 of 9 photos gives "9/9".
      const headerTitle = `${next + 1}/${images.length}`;
      navigation.setParams({ index: next, id: images[next]?.id, headerTitle });
    },
    [images, navigation, onIndexChange],
  );
  const close = useCallback(() => {
    // A second swipe while the screen is already leaving would otherwise go back one screen too
    // far.
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);

  return (
    <View style={[styles.page, { paddingBottom: 16 + bottom }]}>
      <SharedImagesViewer
        images={images}
        index={index}
        initialImage={initialImage}
        onChange={show}
        onSwipeDown={close}
      />
      {!!photo?.caption && (
        <RegularS1 numberOfLines={4} style={styles.caption}>
          {photo.caption}
        </RegularS1>
      )}
      {photo && <SubmittedBy item={photo} theme="light" style={styles.credit} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, gap: 8, backgroundColor: Palette.white },
  caption: { paddingHorizontal: 16 },
  credit: { alignSelf: 'center' },
});
