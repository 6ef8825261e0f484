import { File } from 'expo-file-system';
import type { FilePart } from './types';

// Expo's `fetch` refuses parts with an address, as React Native's own takes them; it asks a part for its bytes.
export const filePart: FilePart = async ({ uri, name, type }) =>
  ({ name, type, bytes: () => new File(uri).bytes() }) as unknown as Blob;
