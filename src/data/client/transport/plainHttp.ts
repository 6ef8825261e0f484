import { basicAuthCredential, isProd } from '../environment';
import { within } from '../within';

const TIME_LIMIT = 30_000;

export const basicAuthorization = { Authorization: `Basic ${basicAuthCredential}` };

export const jsonHeaders = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  ...(!isProd && basicAuthorization),
};

export const omniAuthHeaders = { ...jsonHeaders, Accept: '*/*' };

/** The body: JSON when the reply says so, else its text. */
export const parseResponse = (response: Response): Promise<unknown> =>
  response.headers.get('content-type')?.includes('application/json') ? response.json() : response.text();

const read = async (request: Promise<Response>) => {
  const response = await request;
  const body = await parseResponse(response);
  if (!response.ok) throw body;
  return body;
};

/** Neither sends nor keeps cookies. A status outside 2xx throws the reply's body as it came, not an Error. */
export const fetchWithOptions = (address: string, options?: RequestInit) =>
  within(TIME_LIMIT, read(fetch(address, { ...options, credentials: 'omit' })));

/** An undefined value is left out, as in a JSON body. */
export const objToQueryString = (record: Record<string, string | number | boolean | undefined>) =>
  Object.entries(record)
    .flatMap(([key, value]) =>
      value === undefined ? [] : `${encodeURIComponent(key)}=${encodeURIComponent(value)}`,
    )
    .join('&');
