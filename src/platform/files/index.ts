import { File } from 'expo-file-system';
import type { FileBody, FilePart } from './types';

/** Addresses of picked photos may lack their scheme. */
const readable = (uri: string) => (uri.startsWith('/') ? `file://${uri}` : uri);

// Expo's `fetch` refuses parts with an address, as React Native's own takes them; it asks a part for its bytes.
export const filePart: FilePart = async ({ uri, name, type }) =>
  ({ name, type, bytes: () => new File(readable(uri)).bytes() }) as unknown as Blob;

// React Native's requests read the file themselves.
export const fileBody: FileBody = async ({ uri, ...file }) =>
  ({ ...file, uri: readable(uri) }) as unknown as ArrayBuffer;
