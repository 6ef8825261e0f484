import { crashlyticsLog } from '@/data/analytics/crashReports';
import { answerOrFind } from '@/data/client/lostAnswers';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { addPhotoToReview } from '@/data/operations/reviews/guestReviews';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useAddPhoto } from '@/flows/image-source/useAddPhoto';
import { useStepperContext } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { useCreatePhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import type { ReviewDraft, ReviewPhoto } from '../reviewDraft';

const NONE: readonly ReviewPhoto[] = [];

/** The photos of the review. Each belongs to it as soon as it is uploaded; taking one out waits for the save. */
export const useReviewPhotos = (draft: ReviewDraft) => {
  const [photos, setPhotos] = useStepState('photos', NONE);
  const { commit } = useStepperContext();
  const { createPhoto } = useCreatePhoto();
  const { busy, run } = useOneAtATime();

  const attach = async (photo: PickedPhoto): Promise<ReviewPhoto | undefined> => {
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
    const create = async () => {
      const photo = (await createPhoto({ variables })).data?.createPhoto;
      addPhotoToReview(reviewId, photo);
      crashlyticsLog(undefined, { uploadedPhoto: JSON.stringify(photo) });
      return photo;
    };
    const look = async () =>
      (await draft.findPhotos()).find(({ id }) => photos.every((one) => one.id !== id));
    return draft.addPhoto(() => answerOrFind(create(), { look, readAgain: [] }));
  };

  const upload = (photo: PickedPhoto) =>
    void run(async () => {
      const added = await attach(photo);
      if (!added) return;
      setPhotos((live = NONE) => [...live, added]);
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
