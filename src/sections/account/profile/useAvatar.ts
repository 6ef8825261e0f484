/*
 * Lets a person choose a new picture and uploads it at once. The image picker offers camera or
 * gallery, and both hand the photo to the same `upload`, which runs through `useOneAtATime` and
 * shows an alert when it fails.
 */
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useImagePickerModal } from '@/flows/image-source/ImagePickerProvider';
import { updateUserPhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import { type PickedPhoto, showImagePicker, takePhoto } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import { showAlert } from '@/platform/alert';
import { failureJson } from '@/sections/auth/failureText';

/** The person's picture: a new one counts as soon as it is uploaded, without "Save changes". */
export const useAvatar = (userId: string) => {
  const openImagePicker = useImagePickerModal();
  const { busy, run } = useOneAtATime((error) => showAlert('Error', failureJson(error)));
  const upload = (photo: PickedPhoto) =>
    void run(async () => {
      // Order matters: the upload needs the signed address first, and the user gets the photo only
      // after the file is up, so a failed upload leaves the old picture in place.
      await uploadFileAws(photo, await getSignAwsUrl(photo, userId, Parent.User, UploadKind.Avatar));
      await updateUserPhoto(photo, userId);
    });
  return {
    uploading: busy,
    changeAvatar: () =>
      openImagePicker({
        onTakePhotoPress: () => void takePhoto(upload),
        onOpenGalleryPress: () => showImagePicker('launchImageLibrary', upload),
      }),
  };
};
