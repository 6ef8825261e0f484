import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { os } from '../os';
import type { ImagePicker, PickedImage, PickRequest } from './types';

// On Android the screens have asked already, and a second question would follow each refusal.
const cameraPermission = os === 'ios' ? requestCameraPermissionsAsync : getCameraPermissionsAsync;

/** The picker itself compresses, but doesn't scale. */
const compressed = async (
  { uri, fileName, width, height }: ImagePickerAsset,
  { quality, maxWidth, maxHeight }: PickRequest,
): Promise<PickedImage> => {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  const picture = ImageManipulator.manipulate(uri);
  if (scale < 1) picture.resize({ width: Math.round(width * scale) });
  const drawn = await picture.renderAsync();
  const copy = await drawn.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  // Each holds a picture of some 50 MB, which the garbage collector doesn't see.
  picture.release();
  drawn.release();
  return {
    uri: copy.uri,
    fileName: fileName?.replace(/(\.\w+)?$/, '.jpg'),
    type: 'image/jpeg',
    fileSize: new File(copy.uri).size,
    width: copy.width,
    height: copy.height,
  };
};

const imagesOf = async ({ assets }: ImagePickerResult, request: PickRequest) => {
  const images: PickedImage[] = [];
  // One after the other: ten at once can end the app.
  for (const asset of assets ?? []) images.push(await compressed(asset, request));
  return images;
};

export const imagePicker: ImagePicker = {
  launchCamera: async (request) => {
    if (!(await cameraPermission()).granted) return 'refused';
    return imagesOf(await launchCameraAsync(), request);
  },
  launchImageLibrary: async (request) =>
    imagesOf(
      await launchImageLibraryAsync({
        allowsMultipleSelection: request.limit > 1,
        selectionLimit: request.limit,
      }),
      request,
    ),
};
