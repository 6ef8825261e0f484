/** A photo as its list is sent: what isn't there stays as it is on the server. */
export interface SentPhoto {
  id: string;
  /** An empty text takes the caption away. */
  caption?: string | null;
  _destroy?: boolean;
}

/** The whole list, each photo with its place. */
export const photoInputs = (photos: readonly SentPhoto[]) =>
  photos.map(({ id, _destroy, caption }, ordinal) => ({
    id,
    ordinal,
    ...(_destroy && { _destroy }),
    ...(caption != null && { caption }),
  }));

/** The photos as they are now, with what the host had made of them when that could not be saved. */
export const withUnsaved = <Photo extends SentPhoto>(
  photos: readonly Photo[],
  unsaved: readonly SentPhoto[],
): Photo[] => {
  const now = new Map(photos.map((photo) => [photo.id, photo]));
  const changed = unsaved.flatMap(({ id, caption, _destroy }) => {
    const photo = now.get(id);
    now.delete(id);
    return photo ? [{ ...photo, caption, _destroy }] : [];
  });
  return [...changed, ...now.values()];
};
