/*
 * Lays out the photos page from props alone. With no images it hands over to the empty page;
 * otherwise it stacks the photos, their count, the add button and a tip.
 */
import { StyleSheet, View } from 'react-native';
import { ENOUGH_PHOTOS, getSpotImages, type SpotPhotos } from '@/data/rules/spots/spots';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { PhotoCarousel } from '../photo-upload/PhotoCarousel';
import { UploadProgressBox } from '../photo-upload/UploadProgressBox';
import type { UploadProgress } from '../photo-upload/uploadPhotos';
import { NoPhotos } from './NoPhotos';
import { PhotosCountNote } from './PhotosCountNote';
import { TipBanner } from './TipBanner';

interface SpotEditPhotosViewProps {
  spot: SpotPhotos;
  onAddPress: () => void;
  uploadLoading: boolean;
  /**
   * Set during an upload and then shown instead of the carousel. `uploadLoading` is wider: it also
   * disables adding while photos are read again or their order is saved.
   */
  upload?: UploadProgress;
}

export const SpotEditPhotosView = ({ spot, onAddPress, uploadLoading, upload }: SpotEditPhotosViewProps) => {
  const count = getSpotImages(spot).length;
  if (!count) return <NoPhotos loading={uploadLoading} onPress={onAddPress} />;
  // The look of the button changes at the same limit as the count note, so both switch together
  // when ENOUGH_PHOTOS is reached.
  const AddButton = count < ENOUGH_PHOTOS ? Button : WideButton;
  return (
    <View style={styles.page}>
      {upload ? <UploadProgressBox {...upload} /> : <PhotoCarousel spot={spot} />}
      <PhotosCountNote count={count} />
      <AddButton title="Add more photos" size="large" disabled={uploadLoading} onPress={onAddPress} />
      <TipBanner />
    </View>
  );
};

const styles = StyleSheet.create({ page: { gap: 24 } });
