export interface PictureRequest {
  url: string;
  headers: Record<string, string>;
}

/**
 * Gives the address of a picture on the device, where it stays under that name: it is downloaded once. Fails, and
 * keeps nothing, unless a whole picture arrives.
 */
export type KeepPicture = (name: string, request: () => Promise<PictureRequest>) => Promise<string>;
