import { askAndroidPermission } from '@/data/device/permissions';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useImagePickerModal } from '@/flows/image-source/ImagePickerProvider';
import { updateUserPhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import { type PickedPhoto, showImagePicker } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';

/** Lets the guest take or choose a picture of themself. */
export const useProfilePhoto = (userId = '') => {
  const openImagePicker = useImagePickerModal();
  const { busy, run } = useOneAtATime();

  const upload = (photo: PickedPhoto) =>
    void run(async () => {
      await uploadFileAws(photo, await getSignAwsUrl(photo, userId, Parent.User, UploadKind.Avatar));
      await updateUserPhoto(photo, userId);
    });
  const takePhoto = async () => {
    await askAndroidPermission('camera').catch(() => undefined);
    showImagePicker('launchCamera', upload);
  };

  return {
    uploading: busy,
    changePhoto: () =>
      openImagePicker({
        onTakePhotoPress: () => void takePhoto(),
        onOpenGalleryPress: () => showImagePicker('launchImageLibrary', upload),
      }),
  };
};
