export interface ManagedPhoto {
  id: string;
  image?: string | null;
  caption?: string | null;
  /** Removed here; it leaves the record with the next save. */
  _destroy?: boolean;
}

interface PhotoRecord {
  photos?: readonly Partial<ManagedPhoto>[] | null;
  accessPhotos?: readonly Partial<ManagedPhoto>[] | null;
}

export const MIN_PHOTOS = 4;
export const CAPTION_LIMIT = 150;

/** The list of the record that was handed over: its photos, or else those of the way in. */
export const managedPhotos = (record?: PhotoRecord): ManagedPhoto[] =>
  (record?.photos ?? record?.accessPhotos ?? []).map((photo) => ({
    ...photo,
    id: photo.id ?? photo.image ?? '',
  }));

export const keptPhotos = (photos: readonly ManagedPhoto[]) => photos.filter(({ _destroy }) => !_destroy);

/** The whole list after its kept photos were put into another order. Removed ones stay where they were. */
export const withOrder = (photos: readonly ManagedPhoto[], order: readonly ManagedPhoto[]) => {
  const next = order.values();
  return photos.map((photo) => (photo._destroy ? photo : next.next().value!));
};

export const withChange = (photos: readonly ManagedPhoto[], id: string, change: Partial<ManagedPhoto>) =>
  photos.map((photo) => (photo.id === id ? { ...photo, ...change } : photo));
