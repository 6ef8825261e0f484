import { graphqlErrorString } from '@/data/client/errors';
import { askAndroidPermission } from '@/data/device/permissions';
import { refusedAccessAlert } from '@/data/device/settings';
import { preparedImageForDelivery } from '@/data/rules/images';
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/image-picker';
import type { ImagePicker, PickedImage } from '@/platform/image-picker/types';
import { randomUuid } from '@/platform/random';

export type PickedPhoto = PickedImage & { fileName: string };

const MOST_PHOTOS = 10;
const LOOK = { quality: 0.2, maxWidth: 2844, maxHeight: 1896 };

/**
 * The server knows an uploaded file by its name alone, and phones give many photos the same one: of two that are
 * on their way together, one would take the place of the other.
 */
const withOwnName = (photo: PickedPhoto): PickedPhoto => ({
  ...photo,
  fileName: photo.fileName.replace(/(\.\w+)?$/, `-${randomUuid().slice(0, 8)}$1`),
});

/** What the person picked; nothing when they didn't, or when an alert told why they couldn't. */
const pickPhotos = async (
  method: keyof ImagePicker,
  maxMB: number,
  limit: number,
): Promise<PickedPhoto[]> => {
  try {
    const images = await imagePicker[method]({ ...LOOK, limit });
    if (images === 'refused') {
      refusedAccessAlert('Camera unavailable', 'User denied access to camera');
      return [];
    }
    if (images.some(({ fileSize = 0 }) => fileSize / 1024 / 1024 > maxMB)) {
      showAlert('Too large', `You can't attach a file that more than ${maxMB}mb`);
      return [];
    }
    return images.map(preparedImageForDelivery).map(withOwnName);
  } catch (error) {
    const reason = graphqlErrorString(error);
    if (reason) showAlert('Error', reason);
    return [];
  }
};

/** Takes a photo or lets the person choose some, and gives them to the callback. */
export function showImagePicker(
  method: keyof ImagePicker,
  callback: (photo: PickedPhoto) => void,
  maxMB?: number,
  mode?: 'single',
): void;
export function showImagePicker(
  method: keyof ImagePicker,
  callback: (photos: PickedPhoto[]) => void,
  maxMB: number | undefined,
  mode: 'multi',
  limit?: number,
): void;
export function showImagePicker(
  method: keyof ImagePicker,
  callback: (picked: never) => void,
  maxMB = 10,
  mode = 'single',
  limit = MOST_PHOTOS,
) {
  const isSingle = mode === 'single';
  const pick = async () => {
    const photos = await pickPhotos(method, maxMB, isSingle ? 1 : limit);
    if (photos.length) callback((isSingle ? photos[0] : photos.slice(0, MOST_PHOTOS)) as never);
  };
  void pick();
}

/** Opens the camera. Where the person refuses it, the picker says so itself. */
export const takePhoto = async (callback: (photo: PickedPhoto) => void) => {
  await askAndroidPermission('camera').catch(() => undefined);
  showImagePicker('launchCamera', callback);
};
