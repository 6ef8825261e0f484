import { useImagePickerModal } from '@/flows/image-source/ImagePickerProvider';
import { type PickedPhoto, showImagePicker, takePhoto } from '@/flows/upload/showImagePicker';

/** Opens the choice between the camera and the gallery, which gives up to ten photos. */
export const usePickPhotos = () => {
  const openImagePicker = useImagePickerModal();
  return (onPick: (photos: readonly PickedPhoto[]) => void) =>
    openImagePicker({
      onTakePhotoPress: () => void takePhoto((photo) => onPick([photo])),
      onOpenGalleryPress: () => showImagePicker('launchImageLibrary', onPick, undefined, 'multi'),
    });
};
