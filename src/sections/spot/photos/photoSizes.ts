export interface Size {
  width: number;
  height: number;
}

/** A row of the photo list without the line for its caption: the picture, and 10 below it. */
export const ITEM_HEIGHT = 290;
export const PICTURE_HEIGHT = ITEM_HEIGHT - 10;
export const CAPTION_HEIGHT = 21;
/** By this the list tells its rows apart while it scrolls. */
export const ROW_PITCH = ITEM_HEIGHT + CAPTION_HEIGHT;

/** Among the photos of a review a portrait keeps its shape; `picture` is its own size, once it is known. */
export const reviewPictureHeight = (picture: Size | undefined, windowWidth: number) =>
  picture && picture.height >= picture.width
    ? picture.height - Math.max(0, picture.width - windowWidth)
    : ITEM_HEIGHT;

/** The size of a whole photo within an area: shrunk where it must be, never enlarged. */
export const getImageSize = (photo?: Size, area?: Size) => {
  if (!photo || !area) return { width: '100%', height: '100%' } as const;
  const scale = Math.min(1, area.width / photo.width, area.height / photo.height);
  return { width: photo.width * scale, height: photo.height * scale };
};
