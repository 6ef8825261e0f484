import { baseUrl } from '@/data/client/environment';
import { objToQueryString } from '@/data/client/transport/plainHttp';

type Maybe = string | null | undefined;

/** A complete address, or a path of the marketplace's own site without the slash in front. */
export interface WebPage {
  url?: string;
  path?: string;
  anchor?: string;
}

/** The address to open. Only the marketplace's own pages get the session, and so open signed in. */
export const buildUrl = (
  { url, path = '', anchor = '' }: WebPage,
  token: Maybe,
  email: Maybe,
  uuid: Maybe,
) => {
  if (url) return url;
  const address = `${baseUrl}/${path}`;
  const name = uuid ? { xuuid: uuid } : email ? { xemail: email } : undefined;
  return token && name ? `${address}?${objToQueryString({ xtoken: token, ...name })}${anchor}` : address;
};
