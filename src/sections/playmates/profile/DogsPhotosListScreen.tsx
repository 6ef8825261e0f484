/*
 * Lists the pictures passed in the route's params under a header with the dog's name. Each url is
 * first turned into a cropped version at twice the item height.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlaymatesParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { getCroppedImage } from '@/data/rules/images';
import { Palette } from '@/palette';
import { PhotoList } from '@/sections/spot/photos/PhotoList';
import { ITEM_HEIGHT } from '@/sections/spot/photos/photoSizes';
import { ProfileHeader } from './ProfileHeader';

/**
 * Kept outside the component so that PhotoList gets the same function on each render.
 */
const ignore = () => undefined;

/** All pictures of a dog. */
export const DogsPhotosListScreen = ({ route }: GuestScreenProps<'DogsPhotosList', PlaymatesParams>) => {
  const { images, dogName } = route.params;
  // The initializer runs once, so the list keeps its identity across renders. It also means that
  // params changed while the page is open don't alter the pictures.
  const [items] = useState(() =>
    images.map((url, index) => ({ index, url: getCroppedImage(url, ITEM_HEIGHT * 2) })),
  );
  return (
    <View style={styles.screen}>
      <ProfileHeader title={dogName} />
      <PhotoList onlyList images={items} onIndexChange={ignore} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
