import { type PickedPhoto, showImagePicker, takePhoto } from '../upload/showImagePicker';
import { useImagePickerModal } from './ImagePickerProvider';

/** Asks where a photo comes from, and hands over the one that the person took or chose. */
export const useAddPhoto = (onPick: (photo: PickedPhoto) => void) => {
  const openImagePicker = useImagePickerModal();
  return () =>
    openImagePicker({
      onTakePhotoPress: () => void takePhoto(onPick),
      onOpenGalleryPress: () => showImagePicker('launchImageLibrary', onPick),
    });
};
