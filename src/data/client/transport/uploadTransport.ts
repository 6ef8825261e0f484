import { ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { filePart } from '@/platform/files';
import { baseUrl } from '../environment';
import { inTime } from './timeLimits';

/** A file of the device by its address, or one that the platform already holds. */
export type Upload = Blob | { uri: string; name?: string; type?: string };

const isUpload = (value: object): value is Upload =>
  value instanceof Blob || ('uri' in value && typeof value.uri === 'string');

/** A copy of the value in which each file is what `replace` makes of it and of its place. */
export const replaceUploads = (
  value: unknown,
  place: string,
  replace: (upload: Upload, place: string) => unknown,
): unknown => {
  if (typeof value !== 'object' || value === null) return value;
  if (isUpload(value)) return replace(value, place);
  if (Array.isArray(value))
    return value.map((item, index) => replaceUploads(item, `${place}.${index}`, replace));
  // Dates and their like write themselves.
  if ('toJSON' in value) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [key, replaceUploads(item, `${place}.${key}`, replace)]),
  );
};

const partOf = (upload: Upload) =>
  upload instanceof Blob
    ? upload
    : filePart({
        uri: upload.uri,
        name: upload.name ?? 'upload',
        type: upload.type ?? 'application/octet-stream',
      });

const uri = `${baseUrl}/graphql`;
const jsonTransport = new BaseHttpLink({ uri });

/** The GraphQL multipart request format: the operation with gaps, the place of each file, the files. */
const sendMultipart =
  (uploads: Map<string, Upload>): typeof fetch =>
  async (address, options = {}) => {
    const form = new FormData();
    const entries = [...uploads];
    form.append('operations', options.body as string);
    form.append('map', JSON.stringify(Object.fromEntries(entries.map(([place], index) => [index, [place]]))));
    for (const [index, [, upload]] of entries.entries()) form.append(String(index), await partOf(upload));
    // The platform names the content type: it holds the form's boundary.
    const { 'content-type': _, ...headers } = options.headers as Record<string, string>;
    return fetch(address, { ...options, headers, body: form });
  };

/** Sends operations as JSON, or as a form when a variable holds a file. */
export const uploadTransport = new ApolloLink((operation, forward) => {
  const uploads = new Map<string, Upload>();
  const variables = replaceUploads(operation.variables, 'variables', (upload, place) => {
    uploads.set(place, upload);
    return null;
  });
  const hasFile = uploads.size > 0;
  if (hasFile) operation.variables = variables as typeof operation.variables;
  const transport = hasFile ? new BaseHttpLink({ uri, fetch: sendMultipart(uploads) }) : jsonTransport;
  return inTime(transport.request(operation, forward), operation, hasFile);
});
