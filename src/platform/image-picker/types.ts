export interface PickedImage {
  uri: string;
  /** Photos of the camera may have none. */
  fileName?: string | null;
  /** Such as "image/jpeg". */
  type: string;
  /** In bytes. */
  fileSize?: number;
  width: number;
  height: number;
}

export interface PickRequest {
  /** Of the compression, up to 1. */
  quality: number;
  /** A larger picture is scaled down to fit into these. */
  maxWidth: number;
  maxHeight: number;
  /** How many pictures may be chosen. */
  limit: number;
}

/** What the person chose, and nothing when they didn't; "refused" when the app may not use the camera. */
export type PickImages = (request: PickRequest) => Promise<PickedImage[] | 'refused'>;

export interface ImagePicker {
  launchCamera: PickImages;
  launchImageLibrary: PickImages;
}
