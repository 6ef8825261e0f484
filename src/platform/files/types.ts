/** A file on the device, by its address. */
export interface DeviceFile {
  uri: string;
  name: string;
  type: string;
}

/** The file as a part to append to a form, under its name and type. */
export type FilePart = (file: DeviceFile) => Promise<Blob>;

/** The file's content as the body of an `XMLHttpRequest`. */
export type FileBody = (file: DeviceFile) => Promise<ArrayBuffer>;
