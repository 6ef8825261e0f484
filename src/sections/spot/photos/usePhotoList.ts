import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { GuestParams } from '@/app/routes/guest';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import type { PhotoListItem } from './PhotoItem';
import { ROW_PITCH, type Size } from './photoSizes';

type Navigation = StackNavigationProp<SpotPhotosParams & Pick<GuestParams, 'SpotDetails'>>;

/** So often the owner of a list hears of the photo in sight while it scrolls. */
const REPORT_PAUSE = 500;

interface Options {
  /** Those that the viewer can show. */
  photos: readonly PhotoListItem[];
  onIndexChange: (index: number) => void;
  /** All rows are one pitch high and the first one begins at the top. */
  isRegular: boolean;
}

/** Keeps the owner of a photo list and the viewer over it at the same photo. */
export const usePhotoList = ({ photos, onIndexChange, isRegular }: Options) => {
  const navigation = useNavigation<Navigation>();
  const list = useRef<FlatList>(null);
  /** The photo that is seen in the viewer. */
  const [openIndex, setOpenIndex] = useState<number>();
  useFocusEffect(useCallback(() => setOpenIndex(undefined), []));

  const inSight = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const latest = useRef({ photos, onIndexChange });
  useEffect(() => {
    latest.current = { photos, onIndexChange };
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    inSight.current = Math.max(0, Math.round(nativeEvent.contentOffset.y / ROW_PITCH));
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      // A list that moves beneath the viewer can't bring its last photos to the top.
      if (navigation.isFocused()) latest.current.onIndexChange(inSight.current);
    }, REPORT_PAUSE);
  };

  /** The viewer has gone on to another photo. */
  const follow = useCallback(
    (index: number) => {
      if (isRegular) list.current?.scrollToOffset({ offset: index * ROW_PITCH, animated: false });
      else list.current?.scrollToIndex({ index, animated: false });
      latest.current.onIndexChange(index);
      setOpenIndex(index);
    },
    [isRegular],
  );

  // The same one at each drawing: rows are drawn again only for their photo's sake.
  const showImage = useCallback(
    (index: number, size?: Size) => {
      const { photos: images, onIndexChange: report } = latest.current;
      const { id = '', image, url } = images[index]!;
      const viewer = {
        images,
        index,
        id,
        headerTitle: `${index + 1}/${images.length}`,
        initialImage: { id, url: image || url, size },
        onIndexChange: follow,
      };
      setOpenIndex(index);
      // Host mode has the viewer only among the screens of a spot.
      if (navigation.getState().routeNames.includes('PhotoViewer')) navigation.push('PhotoViewer', viewer);
      else navigation.push('SpotDetails', { screen: 'PhotoViewer', params: viewer });
      report(index);
    },
    [navigation, follow],
  );

  return { list, openIndex, onScroll, showImage };
};
