import { createHmac, randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import type { Marketplace } from './marketplace';

export interface StoredFile {
  contentType: string;
  bytes: Uint8Array;
}

const secret = randomBytes(16);

const signature = (fileName: string, contentType: string) =>
  createHmac('sha256', secret).update(`${contentType}\n${fileName}`).digest('hex');

/** Where a file of that name is served, from the moment that it was uploaded. */
export const uploadedFileUrl = ({ address }: Marketplace, fileName: string) =>
  `${address}/uploads/${encodeURIComponent(fileName)}`;

/** Takes one file of that name and type by PUT; `uploadedFileUrl` of the same name serves it afterwards. */
export const signedUploadUrl = (marketplace: Marketplace, fileName: string, contentType: string) =>
  `${uploadedFileUrl(marketplace, fileName)}?signature=${signature(fileName, contentType)}`;

/** Keeps a file that came with a GraphQL request, such as the photo of a chat message; gives its address. */
export const keepUpload = async (marketplace: Marketplace, file: File) => {
  const fileName = `${marketplace.newId()}-${file.name}`;
  const bytes = new Uint8Array(await file.arrayBuffer());
  marketplace.files.set(fileName, { contentType: file.type, bytes });
  return uploadedFileUrl(marketplace, fileName);
};

/** Answers requests under "/uploads/". */
export const answerUpload = async (
  { files }: Marketplace,
  url: URL,
  request: IncomingMessage,
  response: ServerResponse,
) => {
  const fileName = decodeURIComponent(url.pathname.slice('/uploads/'.length));
  if (request.method === 'PUT') {
    const contentType = request.headers['content-type'] ?? '';
    if (url.searchParams.get('signature') !== signature(fileName, contentType)) {
      return response.writeHead(403).end('The signature does not match.');
    }
    files.set(fileName, { contentType, bytes: await buffer(request) });
    return response.writeHead(200).end();
  }
  const file = files.get(fileName);
  if (!file) return response.writeHead(404).end('There is no such file.');
  response.writeHead(200, { 'Content-Type': file.contentType }).end(file.bytes);
};
