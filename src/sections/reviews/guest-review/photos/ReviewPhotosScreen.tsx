/*
 * Lists the pictures that are kept, with the upload box as the list's footer, and a save button
 * below.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { ReviewStepProps } from '../reviewStep';
import { SaveButton } from '../SaveButton';
import { ImageCard } from './ImageCard';
import { Placeholder } from './Placeholder';
import { useReviewPhotos } from './useReviewPhotos';

export const ReviewPhotosScreen = (props: ReviewStepProps) => {
  // `photos` still counts pictures that were taken out, and `kept` doesn't. If the only picture is
  // removed, `kept` is empty but `photos` has one entry, so the button stays and the removal can
  // be saved.
  const { photos, kept, uploading, addPhoto, removePhoto, savePhotos } = useReviewPhotos(props);
  return (
    <View style={styles.page}>
      <FlatList
        data={kept}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ImageCard item={item} onRemovePress={removePhoto} />}
        ListFooterComponent={<Placeholder loading={uploading} onPress={addPhoto} />}
        contentContainerStyle={styles.list}
      />
      <View style={styles.footer}>
        <SaveButton show={!uploading && photos.length > 0} onPress={savePhotos} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingVertical: 24, paddingHorizontal: 16 },
  footer: { paddingBottom: 16, paddingHorizontal: 16 },
});
