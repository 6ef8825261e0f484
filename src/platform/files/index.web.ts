import type { FilePart } from './types';

export const filePart: FilePart = async ({ uri, name, type }) => {
  const response = await fetch(uri);
  return new File([await response.blob()], name, { type });
};
