/*
 * Both sources resolve to an empty list, so by default no picture arrives.
 */
import type { ImagePicker } from '@/platform/image-picker/types';

export const imagePicker: ImagePicker = {
  launchCamera: jest.fn(async () => []),
  launchImageLibrary: jest.fn(async () => []),
};
