import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { updateUserPhoto } from '../upload/attachments';
import { getSignAwsUrl } from '../upload/getSignAwsUrl';
import { uploadFileAws } from '../upload/uploadFile';
import { useAddPhoto } from './useAddPhoto';

/** Lets people take or choose a picture of themselves, which counts as soon as it is uploaded. */
export const useProfilePhoto = (userId: string, tellFailure?: (error: unknown) => void) => {
  const { busy, run } = useOneAtATime(tellFailure);
  const changePhoto = useAddPhoto(
    (photo) =>
      void run(async () => {
        await uploadFileAws(photo, await getSignAwsUrl(photo, userId, Parent.User, UploadKind.Avatar));
        await updateUserPhoto(photo, userId);
      }),
  );
  return { uploading: busy, changePhoto };
};
