/*
 * Keeps pictures in the browser's cache storage and hands them out as object URLs.
 */
import { fetchPicture } from './fetchPicture';
import type { KeepPicture } from './types';

const STORE = 'kept-pictures';

/** The browser's own store for answers takes whole ones only. */
export const keepPicture: KeepPicture = async (name, request) => {
  const pictures = await caches.open(STORE);
  // The path is just a key; nothing is fetched from it.
  const kept = await pictures.match(`/${name}`);
  if (kept) return URL.createObjectURL(await kept.blob());
  const picture = await (await fetchPicture(await request())).blob();
  // `blob()` has used up the fetched body, so a new response is stored.
  await pictures.put(`/${name}`, new Response(picture, { headers: { 'Content-Type': picture.type } }));
  return URL.createObjectURL(picture);
};
