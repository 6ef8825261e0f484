import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { crashlyticsError, crashlyticsLog } from '@/data/analytics/crashReports';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { photoFailureRecord, photoFailureText } from './photoFailure';
import { type SentPhoto, withUnsaved } from './photoInputs';
import { changePhotos, inTurn, isUnread, readPhotos } from './photoWork';
import { type PhotoList, type UploadProgress, uploadPhotos } from './uploadPhotos';
import { usePickPhotos } from './usePickPhotos';

interface PhotoUploadOptions {
  /** There may be no spot yet. */
  spotId: string | undefined;
  list: PhotoList;
  writeList: (spotId: string, photos: readonly SentPhoto[]) => Promise<unknown>;
}

/** The changes to one list of a spot's photos: uploads with their progress, and what the host made of the list. */
export const usePhotoUpload = ({ spotId, list, writeList }: PhotoUploadOptions) => {
  const showFlashMessage = useFlashMessage();
  const { busy, run } = useOneAtATime();
  const [progress, setProgress] = useState<UploadProgress>();
  const [unread, setUnread] = useState(() => !!spotId && isUnread(spotId));
  const upload = useRef<AbortController>(undefined);
  const pickPhotos = usePickPhotos();
  const closeFailure = useRef<() => void>(undefined);
  /** What the host had made of the list when that could not be saved. */
  const unsaved = useRef<readonly SentPhoto[]>([]);

  /** Shows the photos as they are now, where a lost answer leaves that open. */
  const readUnread = async (id: string) => {
    if (isUnread(id)) await readPhotos(id).catch(() => undefined);
    setUnread(isUnread(id));
  };

  const showFailure = (id: string, step: string, failure: unknown) => {
    crashlyticsLog(`Error while uploading photos, spot_id ${id}, ${step}`);
    crashlyticsError(new Error(photoFailureRecord(failure)));
    closeFailure.current = showFlashMessage({
      type: 'error',
      title: 'Photos not uploaded',
      description: photoFailureText(failure),
      autoClose: false,
    });
  };

  /** Once it is cancelled it changes nothing on the screen. */
  const uploadAll = async (id: string, files: readonly PickedPhoto[], signal: AbortSignal) => {
    const onProgress = (shown: UploadProgress) => !signal.aborted && setProgress(shown);
    onProgress({ currentPhoto: 1, totalPhotos: files.length, progress: 0 });
    const write = (photos: readonly SentPhoto[]) => writeList(id, photos);
    const options = { spotId: id, list, files, writeList: write, onProgress, signal };
    let failure: unknown;
    try {
      await inTurn(id, () => uploadPhotos(options));
    } catch (error) {
      failure = error;
    }
    if (signal.aborted) return;
    setProgress(undefined);
    if (failure) showFailure(id, 'uploadPhotos', failure);
    else showFlashMessage();
    await readUnread(id);
  };

  const uploadPicked = (id: string, files: readonly PickedPhoto[]) =>
    void run(() => {
      const { signal } = (upload.current = new AbortController());
      // A cancelled upload may still be recording its last photo; the next one waits for that by itself.
      const cancelled = new Promise<void>((resolve) => signal.addEventListener('abort', () => resolve()));
      return Promise.race([uploadAll(id, files, signal), cancelled]);
    });

  const readAgain = () => {
    if (spotId) void run(() => readUnread(spotId));
  };
  const readAtOpening = useEffectEvent(() => unread && readAgain());
  useEffect(() => void readAtOpening(), []);

  return {
    /** Of the upload that runs. */
    progress,
    /** The photos are being changed or read again: nothing else may begin. */
    busy,
    /** Nobody knows which photos the spot has. */
    unread: unread && !busy,
    readAgain,

    /** Lets the host pick some, and uploads them. */
    addPhotos: (id = spotId) => {
      if (!id) return;
      // It would lie over the choice between camera and gallery.
      closeFailure.current?.();
      pickPhotos((files) => uploadPicked(id, files));
    },

    cancelUpload: () => {
      upload.current?.abort();
      setProgress(undefined);
    },

    /** The list for its editor, which goes on where a failed save has ended. */
    beginManaging: <Photo extends SentPhoto>(photos: readonly Photo[]) => {
      closeFailure.current?.();
      const list = withUnsaved(photos, unsaved.current);
      unsaved.current = [];
      return list;
    },

    /** Takes the whole list as the host has ordered it. */
    managePhotos: (photos: readonly SentPhoto[]) => {
      if (!spotId) return;
      void run(async () => {
        try {
          await inTurn(spotId, () => changePhotos(spotId, () => writeList(spotId, photos)));
          showFlashMessage();
        } catch (failure) {
          unsaved.current = photos;
          showFailure(spotId, 'managePhotos', failure);
          await readUnread(spotId);
        }
      });
    },
  };
};
