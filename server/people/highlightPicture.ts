import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Answer, Reply } from '../reply';
import { personOfSession } from './session';

/** One drawing for all highlights. */
const picture = readFileSync(join(__dirname, 'highlight.jpg'));

/** What a host shares of a highlight. */
export const highlightPicture: Answer = (marketplace, _, { headers }) =>
  personOfSession(marketplace, String(headers['x-user-email']), String(headers['x-user-token']))
    ? { status: 200, headers: { 'Content-Type': 'image/jpeg' }, body: picture }
    : { status: 401, body: { error: 'You need to sign in first.' } };

/** To arrange for "GET /communities/": an error page that says that all is well, and half a picture. */
export const errorPage = (): Reply => ({
  status: 200,
  headers: { 'Content-Type': 'text/html' },
  body: '<h1>Service unavailable</h1>',
});
export const halfAPicture = (): Reply => ({
  status: 200,
  headers: { 'Content-Type': 'image/jpeg' },
  body: picture,
  breaksOff: true,
});
