import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { ImagePicker, PickedImage, PickRequest } from './types';

/** The picture as phones hand it over: scaled down and compressed. */
const compressed = async (
  file: File,
  { quality, maxWidth, maxHeight }: PickRequest,
): Promise<PickedImage> => {
  const picture = await createImageBitmap(file);
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);
  const canvas = new OffscreenCanvas(Math.round(picture.width * scale), Math.round(picture.height * scale));
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser cannot draw pictures');
  // What was transparent would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const copy = await canvas.convertToBlob({ type: 'image/jpeg', quality });
  return {
    uri: URL.createObjectURL(copy),
    fileName: file.name.replace(/(\.\w+)?$/, '.jpg'),
    type: copy.type,
    fileSize: copy.size,
    width: canvas.width,
    height: canvas.height,
  };
};

const imagesOf = async ({ assets }: ImagePickerResult, request: PickRequest) => {
  const files = (assets ?? []).flatMap(({ file }) => file ?? []).slice(0, request.limit);
  const images: PickedImage[] = [];
  // One after the other: a phone's browser can't hold ten at once.
  for (const file of files) images.push(await compressed(file, request));
  return images;
};

export const imagePicker: ImagePicker = {
  // The browsers of phones open the camera, others their file dialog.
  launchCamera: async (request) => imagesOf(await launchCameraAsync(), request),
  launchImageLibrary: async (request) =>
    imagesOf(await launchImageLibraryAsync({ allowsMultipleSelection: request.limit > 1 }), request),
};
