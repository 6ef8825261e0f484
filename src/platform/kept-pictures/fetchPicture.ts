import type { PictureRequest } from './types';

/** An error page can come with a status that says all is well. */
export const fetchPicture = async ({ url, headers }: PictureRequest) => {
  const response = await fetch(url, { headers, credentials: 'omit' });
  const type = response.headers.get('content-type') ?? '';
  if (!response.ok || !type.startsWith('image/')) {
    throw new Error(`No picture came, but ${response.status} ${type}`);
  }
  return response;
};
