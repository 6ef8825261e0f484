import { createHmac, randomBytes } from 'node:crypto';
import { buffer } from 'node:stream/consumers';
import type { Records } from './records';
import type { Answer } from './reply';

const secret = randomBytes(16);

const signature = (fileName: string, contentType: string) =>
  createHmac('sha256', secret).update(`${contentType}\n${fileName}`).digest('hex');

/** Where a file of that name is served, from the moment that it was uploaded. */
export const uploadedFileUrl = ({ address }: Records, fileName: string) =>
  `${address}/uploads/${encodeURIComponent(fileName)}`;

/** Takes one file of that name and type by PUT; `uploadedFileUrl` of the same name serves it afterwards. */
export const signedUploadUrl = (marketplace: Records, fileName: string, contentType: string) =>
  `${uploadedFileUrl(marketplace, fileName)}?signature=${signature(fileName, contentType)}`;

/** Keeps a file that came with a GraphQL request, such as the photo of a chat message; gives its address. */
export const keepUpload = async (marketplace: Records, file: File) => {
  const fileName = `${marketplace.newId()}-${file.name}`;
  const bytes = new Uint8Array(await file.arrayBuffer());
  marketplace.files.set(fileName, { contentType: file.type, bytes });
  return uploadedFileUrl(marketplace, fileName);
};

const fileNameOf = ({ pathname }: URL) => decodeURIComponent(pathname.slice('/uploads/'.length));

/** Takes a file that comes as its address was signed for, with everybody allowed to see it. */
export const takeUpload: Answer = async ({ files }, url, request) => {
  const fileName = fileNameOf(url);
  const { 'content-type': contentType = '', 'x-amz-acl': access } = request.headers;
  if (url.searchParams.get('signature') !== signature(fileName, contentType) || access !== 'public-read') {
    return { status: 403, body: 'The signature does not match.' };
  }
  files.set(fileName, { contentType, bytes: await buffer(request) });
  return { status: 200, body: '' };
};

export const serveUpload: Answer = ({ files }, url) => {
  const file = files.get(fileNameOf(url));
  return file
    ? { status: 200, headers: { 'Content-Type': file.contentType }, body: file.bytes }
    : { status: 404, body: 'There is no such file.' };
};
