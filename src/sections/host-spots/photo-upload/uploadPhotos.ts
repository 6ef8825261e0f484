import { answerOrFind } from '@/data/client/lostAnswers';
import { readHostSpot } from '@/data/operations/spots/hostSpots';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { addPhoto } from '@/flows/upload/attachments';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { isRefused, uploadFile } from '@/flows/upload/uploadFile';
import type { SentPhoto } from './photoInputs';
import { changePhotos } from './photoWork';

/** The two lists of a spot: what guests see of it, and how they get there. */
export type PhotoList = typeof Parent.Spot | typeof Parent.Access;

export const PHOTO_LISTS = {
  [Parent.Spot]: { field: 'photos', photableType: 'Spot' },
  [Parent.Access]: { field: 'accessPhotos', photableType: 'Access' },
} as const;

export interface UploadProgress {
  /** From 1. */
  currentPhoto: number;
  totalPhotos: number;
  /** Of the current photo, in percent. */
  progress: number;
}

export interface Upload {
  spotId: string;
  list: PhotoList;
  files: readonly PickedPhoto[];
  /** Puts the spot's photos into this order. */
  writeList: (photos: readonly SentPhoto[]) => Promise<unknown>;
  onProgress: (progress: UploadProgress) => void;
  /** Once aborted nothing new begins; a photo that is being recorded still gets its place. */
  signal: AbortSignal;
}

/** Sends the file's content. An abort breaks it off and ends this too. */
const transfer = (
  file: PickedPhoto,
  signedUrl: string,
  onPercentage: (percentage: number) => void,
  signal: AbortSignal,
) =>
  new Promise<void>((resolve, reject) => {
    const headers = { 'x-amz-acl': 'public-read', 'content-type': file.type };
    // What follows the transfer belongs to the photo too, so it never shows as complete.
    const onProgress = (sent: number) => onPercentage(Math.max(0, Math.round(sent - 1)));
    const { promise, abort } = uploadFile({ signedUrl, file, headers, onProgress });
    signal.addEventListener('abort', () => {
      abort();
      resolve();
    });
    promise.then((answer) => (isRefused(answer) ? reject(answer) : resolve()), reject);
  });

/**
 * Uploads one photo after the other. Each is recorded and has its place in the spot's list before the next one starts,
 * so whatever ends the run loses nothing that was done.
 */
export const uploadPhotos = async ({ spotId, list, files, writeList, onProgress, signal }: Upload) => {
  const { field, photableType } = PHOTO_LISTS[list];
  const tell = (index: number, progress: number) =>
    onProgress({ currentPhoto: index + 1, totalPhotos: files.length, progress });
  tell(0, 0);
  const readIds = async () => ((await readHostSpot(spotId))[field] ?? []).map(({ id }) => ({ id }));
  const photos = await readIds();
  const record = async ({ fileName }: PickedPhoto) => {
    const photo = { photableId: spotId, photableType, fileName, ordinal: photos.length };
    return (await addPhoto(photo)).data?.createPhoto;
  };
  const findNew = async () => (await readIds()).find(({ id }) => photos.every((known) => known.id !== id));

  for (const [index, file] of files.entries()) {
    if (signal.aborted) return;
    tell(index, 0);
    const signedUrl = await getSignAwsUrl(file, spotId, list, UploadKind.Photo);
    if (signal.aborted) return;
    await transfer(file, signedUrl, (percentage) => tell(index, percentage), signal);
    if (signal.aborted) return;
    await changePhotos(spotId, async () => {
      const { id } = await answerOrFind(record(file), { look: findNew, readAgain: [] });
      photos.push({ id });
      await writeList(photos);
    });
  }
};
