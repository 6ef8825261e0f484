/** A file to upload: a variable that holds one makes its request a multipart form. */
export class UploadFile {
  constructor(
    readonly uri: string,
    readonly name: string,
    readonly type: string,
  ) {}
}
