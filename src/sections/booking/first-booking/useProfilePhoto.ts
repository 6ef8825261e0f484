/*
 * Connects picking a photo with uploading it and attaching it to the user, and reports the whole
 * run as uploading.
 */
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useAddPhoto } from '@/flows/image-source/useAddPhoto';
import { updateUserPhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import { uploadFileAws } from '@/flows/upload/uploadFile';

/** Lets the guest take or choose a picture of themself. */
export const useProfilePhoto = (userId = '') => {
  const { busy, run } = useOneAtATime();
  const changePhoto = useAddPhoto(
    (photo) =>
      void run(async () => {
        // The signed address is awaited before the upload starts. If either throws, the user's
        // photo is not updated.
        await uploadFileAws(photo, await getSignAwsUrl(photo, userId, Parent.User, UploadKind.Avatar));
        await updateUserPhoto(photo, userId);
      }),
  );
  return { uploading: busy, changePhoto };
};
