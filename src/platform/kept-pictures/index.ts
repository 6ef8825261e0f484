/*
 * Downloads a picture into the document folder once, and answers from there afterwards.
 */
import { File, Paths } from 'expo-file-system';
import { fetchPicture } from './fetchPicture';
import type { KeepPicture } from './types';

export const keepPicture: KeepPicture = async (name, request) => {
  const kept = new File(Paths.document, name);
  if (kept.exists) return kept.uri;
  // `request` runs only when nothing is kept yet.
  const response = await fetchPicture(await request());
  const bytes = new Uint8Array(await response.arrayBuffer());
  // Whatever has the final name is complete.
  const arriving = new File(Paths.document, `${name}.part`);
  // A part left by an interrupted download would make `create` fail.
  if (arriving.exists) arriving.delete();
  arriving.create();
  arriving.write(bytes);
  await arriving.move(kept);
  return kept.uri;
};
