/*
 * Keeps the review's pictures in the stepper's state and in step with the server. Adding one
 * uploads the file, creates its record and then appends it to the state, while removing one only
 * marks it until `savePhotos` sends the marks. The pictures step and the preview both use this
 * hook, and the shared `uploads` tells either of them about a running upload.
 */
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { answerOrFind } from '@/data/client/lostAnswers';
import { findReview } from '@/data/operations/reviews/guestReviews';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useAddPhoto } from '@/flows/image-source/useAddPhoto';
import { useCurrentStepperState, useStepperContext, useStepperState } from '@/flows/stepper/stepperContext';
import { useCreatePhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import type { ReviewPhoto } from '../reviewDraft';
import type { ReviewState } from '../reviewState';
import type { ReviewStepProps } from '../reviewStep';

/** The photos of the review. Each belongs to it as soon as it is uploaded; taking one out waits for the save. */
export const useReviewPhotos = ({ reservation, draft, uploads }: ReviewStepProps) => {
  // `photos` belongs to this render, while `live` is read when an upload ends, possibly much
  // later.
  const { photos } = useStepperState<ReviewState>();
  const live = useCurrentStepperState<ReviewState>();
  const { write, commit } = useStepperContext();
  const { createPhoto } = useCreatePhoto();

  /** The guest may have gone on to another step, which shows them too. */
  const setPhotos = (changed: readonly ReviewPhoto[]) => {
    write('photos', changed);
    commit();
  };

  const attach = async (photo: PickedPhoto): Promise<ReviewPhoto> => {
    const reviewId = draft.getReviewId() ?? '';
    const { fileName, fileSize, width, height } = photo;
    crashlyticsLog(undefined, {
      image: JSON.stringify({ name: fileName, fileSize, width, height }),
      reviewId,
    });
    // The order matters: the address is signed first, then the file goes up, and only then is the
    // record created. If the upload fails, no record is made for it.
    await uploadFileAws(photo, await getSignAwsUrl(photo, reviewId, Parent.Review, UploadKind.Photo));
    // The first picture gets 0. After one with ordinal 2 comes 3, and after one without an ordinal
    // comes 1.
    const last = photos.at(-1);
    const ordinal = last ? (last.ordinal ?? 0) + 1 : 0;
    const variables = { photableId: reviewId, photableType: 'Review', fileName, ordinal };
    const create = async () => {
      const photo = (await createPhoto({ variables })).data?.createPhoto;
      crashlyticsLog(undefined, { uploadedPhoto: JSON.stringify(photo) });
      return photo;
    };
    // Finds the new picture by what the wizard doesn't know yet: if it knows 1 and 2 and the
    // server has 1, 2 and 7, the result is 7.
    const look = async () =>
      (await findReview(reservation.id))?.photos?.find(({ id }) => photos.every((one) => one.id !== id));
    return answerOrFind(create(), { look, readAgain: [] });
  };

  const upload = (photo: PickedPhoto) =>
    void uploads.run(async () => {
      const added = await attach(photo);
      // Appends to the live list, so that changes made during the upload aren't overwritten. A
      // failed `attach` never gets here and leaves the list as it was.
      setPhotos([...live.photos, added]);
    });
  const addPhoto = useAddPhoto(upload);

  return {
    /** Those that were taken out included. */
    photos,
    kept: photos.filter(({ _destroy }) => !_destroy),
    uploading: uploads.busy,
    addPhoto,
    // The entry has to stay in the list with its mark, because `savePhotos` tells the server of a
    // removal through it.
    removePhoto: ({ id }: ReviewPhoto) =>
      setPhotos(photos.map((photo) => (photo.id === id ? { ...photo, _destroy: true } : photo))),
    savePhotos: async () => {
      // Marked pictures are sent along with the others. The server's answer then replaces the
      // list, and if the update fails, the marks remain for another try.
      const sent = photos.map(({ id, ordinal, _destroy }) => ({ id, ordinal, _destroy }));
      const review = await draft.update({ photos: sent });
      setPhotos(review.photos ?? []);
    },
  };
};
