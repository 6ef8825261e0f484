interface Photo {
  id?: string;
  image?: string | null;
  caption?: string | null;
}

export interface SpotPhotos {
  photos?: readonly Photo[] | null;
  spotPhotos?: readonly Photo[] | null;
  allPhotos?: readonly string[] | null;
}

/** A spot with fewer photos than this offers to ask its host for more. */
export const ENOUGH_PHOTOS = 10;

const photosOf = (spot?: SpotPhotos | null) => spot?.photos ?? spot?.spotPhotos;

export const getSpotImages = (spot?: SpotPhotos | null) =>
  photosOf(spot)?.map(({ image }) => image) ?? spot?.allPhotos ?? [];

/** In the order of `getSpotImages`; plain addresses have no captions. */
export const getSpotCaptions = (spot?: SpotPhotos | null) =>
  photosOf(spot)?.map(({ caption }) => caption) ?? [];

/** The place of a spot or a user: "Seattle, WA". */
export const spotCityState = (place?: { city?: string | null; stateShort?: string | null } | null) =>
  [place?.city, place?.stateShort?.toUpperCase()].filter(Boolean).join(', ');
