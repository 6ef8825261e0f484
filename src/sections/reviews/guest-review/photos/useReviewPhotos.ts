import { crashlyticsLog } from '@/data/analytics/crashReports';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { within } from '@/data/client/within';
import { addPhotoToReview } from '@/data/operations/reviews/guestReviews';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useAddPhoto } from '@/flows/image-source/useAddPhoto';
import { useStepperContext } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { useCreatePhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import { ANSWER_LIMIT, type ReviewDraft, type ReviewPhoto } from '../reviewDraft';

const NONE: readonly ReviewPhoto[] = [];

/** The photos of the review. Each belongs to it as soon as it is uploaded; taking one out waits for the save. */
export const useReviewPhotos = (draft: ReviewDraft) => {
  const [photos, setPhotos] = useStepState('photos', NONE);
  const { commit } = useStepperContext();
  const { createPhoto } = useCreatePhoto();
  const { busy, run } = useOneAtATime();

  const attach = async (photo: PickedPhoto): Promise<readonly ReviewPhoto[]> => {
    const reviewId = draft.getReviewId() ?? '';
    const { fileName, fileSize, width, height } = photo;
    crashlyticsLog(undefined, {
      image: JSON.stringify({ name: fileName, fileSize, width, height }),
      reviewId,
    });
    await uploadFileAws(photo, await getSignAwsUrl(photo, reviewId, Parent.Review, UploadKind.Photo));
    const last = photos.at(-1);
    const ordinal = last ? (last.ordinal ?? 0) + 1 : 0;
    const variables = { photableId: reviewId, photableType: 'Review', fileName, ordinal };
    try {
      const { data } = await within(ANSWER_LIMIT, createPhoto({ variables }));
      addPhotoToReview(reviewId, data?.createPhoto);
      crashlyticsLog(undefined, { uploadedPhoto: JSON.stringify(data?.createPhoto) });
      return data?.createPhoto ? [data.createPhoto] : NONE;
    } catch (error) {
      // Only the answer may have got lost.
      const known = new Set(photos.map(({ id }) => id));
      const added = (await draft.findPhotos().catch(() => NONE)).filter(({ id }) => !known.has(id));
      if (!added.length) throw error;
      return added;
    }
  };

  const upload = (photo: PickedPhoto) =>
    void run(async () => {
      const added = await attach(photo);
      setPhotos((live = NONE) => [...live, ...added]);
      // The guest may have gone on to the next step.
      commit();
    });
  const addPhoto = useAddPhoto(upload);

  return {
    /** Those that were taken out included. */
    photos,
    uploading: busy,
    addPhoto,
    removePhoto: ({ id }: ReviewPhoto) =>
      setPhotos((live = NONE) =>
        live.map((photo) => (photo.id === id ? { ...photo, _destroy: true } : photo)),
      ),
    savePhotos: async () => {
      const sent = photos.map(({ id, ordinal, _destroy }) => ({ id, ordinal, _destroy }));
      const review = await draft.update({ photos: sent });
      setPhotos(review.photos ?? NONE);
    },
  };
};
