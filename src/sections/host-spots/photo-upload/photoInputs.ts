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
