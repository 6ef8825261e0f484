/*
 * Uploads photos and papers of a dog and saves changes to their lists. An upload asks for a signed
 * address, sends the file there and then attaches it to the dog; if it is unclear whether that
 * worked, the length of the list is compared. Ordering photos and removing a paper go through
 * `updateDog` with the whole list. Each of the three kinds of work has its own runner and busy
 * flag.
 */
import { crashlyticsError, crashlyticsLog } from '@/data/analytics/crashReports';
import { graphqlErrorString, isUnanswered } from '@/data/client/errors';
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { showError, useOneAtATime } from '@/data/client/useOneAtATime';
import { type DogRecord, GET_DOG, useGetDog, useUpdateDog } from '@/data/operations/dogs/dogs';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useAddPhoto } from '@/flows/image-source/useAddPhoto';
import { updateDogFiles, updateDogPhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import { type PickedDocument, pickDocument } from '@/platform/document-picker';

/**
 * An entry to be removed stays in the list with `_destroy` set. `inOrder` numbers entries by their
 * position from 0, the marked ones included.
 */
interface Arranged {
  id: string;
  _destroy?: boolean;
}

/** In their order, as the server takes a list of photos or files. */
const inOrder = (list: readonly Arranged[]) =>
  list.map(({ id, _destroy }, ordinal) => ({ id, ordinal, _destroy }));

/**
 * The photos and the papers of a dog. What is added, ordered or removed is saved at once, one thing at a time; the dog
 * shows it when it has been read again.
 */
export const useDogUploads = (dogId: string | undefined, onUploadEnd?: () => void) => {
  const { dog } = useGetDog(dogId);
  const { updateDog } = useUpdateDog({ wait: true });
  const showFlashMessage = useFlashMessage();
  const { busy: uploading, run: runUpload } = useOneAtATime();

  const showPhotoError = (error: unknown) => {
    // Empty when the error holds no GraphQL message, so that the word "undefined" can't end up in
    // the text shown.
    const text = graphqlErrorString(error) ?? '';
    crashlyticsLog(`Error while uploading photos, dog_id ${String(dogId)}, managePhotos`);
    crashlyticsError(error);
    showFlashMessage({
      type: 'error',
      title: 'Photos not uploaded',
      description: isUnanswered(error)
        ? 'Network bad connect. Please check your internet connection'
        : `Something went wrong during the process. Please try again. ${text}`,
      autoClose: false,
    });
  };
  // Only arranging reports its errors with the photo message above; the other two runners are
  // created without a handler of their own.
  const { busy: arranging, run: runArranging } = useOneAtATime(showPhotoError);
  const { busy: removing, run: runRemoval } = useOneAtATime();

  /** `count` is that of the list which the upload adds to. */
  const upload = (send: (id: string) => Promise<unknown>, count: (current?: DogRecord | null) => number) =>
    void runUpload(async () => {
      // Without an id nothing is sent. `onUploadEnd` isn't called either, as this returns before
      // the `try`.
      if (!dogId) return;
      // Takes the upload as done if the list is longer now than in the `dog` of this render: 2
      // photos before and 3 now means it arrived.
      const look = async () => count(await readNow(GET_DOG, { id: dogId })) > count(dog);
      try {
        await answerOrFind(send(dogId), { look, readAgain: READ_AGAIN.dog });
      } finally {
        // Runs after success and failure alike. An error still goes on to `runUpload` afterwards.
        onUploadEnd?.();
      }
    });

  const addPhoto = useAddPhoto((photo) =>
    upload(
      async (id) => {
        // The inner call finishes first, since the file can't be sent without its address. Only
        // when the file has been sent does the next line attach it to the dog, so a failed
        // transfer leaves no entry without a file.
        await uploadFileAws(photo, await getSignAwsUrl(photo, id, Parent.Dog, UploadKind.Photo));
        return updateDogPhoto(photo, id);
      },
      (current) => current?.photos?.length ?? 0,
    ),
  );

  // With no document there is nothing to upload, and no busy state begins.
  const uploadPaper = (paper: PickedDocument | undefined) =>
    paper &&
    upload(
      async (id) => {
        await uploadFileAws(paper, await getSignAwsUrl(paper, id, Parent.Dog, UploadKind.File));
        return updateDogFiles(paper, id);
      },
      (current) => current?.files?.length ?? 0,
    );

  return {
    uploading,
    /** The photos are put in order, or a paper is removed. */
    changing: arranging || removing,
    addPhoto,
    // The `catch` is for errors in picking. `upload` returns nothing to wait for, so its errors
    // stay with `runUpload`.
    addFile: () => void pickDocument().then(uploadPaper).catch(showError),
    managePhotos: (photos: readonly Arranged[]) =>
      void runArranging(async () => {
        if (!dogId) return;
        await updateDog({ variables: { id: dogId, photos: inOrder(photos) } });
        // Reached only when the update didn't throw, so the message stands for a saved order.
        showFlashMessage();
      }),
    removeFile: (fileId: string) =>
      void runRemoval(async () => {
        if (!dogId) return;
        // All papers are sent, with the removed one marked. Removing b from a, b and c sends the
        // ordinals 0, 1 and 2, with `_destroy` true for b alone.
        const files = (dog?.files ?? []).map(({ id }) => ({ id, _destroy: id === fileId }));
        await updateDog({ variables: { id: dogId, files: inOrder(files) } });
      }),
  };
};
