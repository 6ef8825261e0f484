/*
 * Reads a file's content through `fetch`, for a form part or a raw body.
 */
import type { FileBody, FilePart } from './types';

export const filePart: FilePart = async ({ uri, name, type }) => {
  const response = await fetch(uri);
  // Name and type are the caller's, not the response's.
  return new File([await response.blob()], name, { type });
};

export const fileBody: FileBody = async ({ uri }) => (await fetch(uri)).arrayBuffer();
