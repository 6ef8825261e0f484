/*
 * Checks which address `buildUrl` makes of a page and a session. The session is added only when
 * there is a token and a uuid or email, the uuid goes before the email, values are encoded, and a
 * complete `url` comes back untouched.
 */
import { baseUrl } from '@/data/client/environment';
import { buildUrl, type WebPage } from './buildUrl';

/**
 * In the order of `buildUrl`'s last three parameters.
 */
type Session = [token: string | null, email: string | null, uuid: string | null];

test.each<[page: WebPage, session: Session, address: string]>([
  [{ path: 'host' }, ['a+b', 'g@x.example', 'u1'], `${baseUrl}/host?xtoken=a%2Bb&xuuid=u1`],
  [
    { path: 'host', anchor: '#top' },
    ['t', 'g@x.example', null],
    `${baseUrl}/host?xtoken=t&xemail=g%40x.example#top`,
  ],
  [{ path: 'host', anchor: '#top' }, [null, 'g@x.example', 'u1'], `${baseUrl}/host`],
  [{ path: 'host' }, ['t', null, null], `${baseUrl}/host`],
  [{ path: '/evil.example' }, ['t', null, 'u1'], `${baseUrl}//evil.example?xtoken=t&xuuid=u1`],
  [{ url: 'https://help.example/a', path: 'host' }, ['t', null, 'u1'], 'https://help.example/a'],
])('%j with session %j opens %s', (page, [token, email, uuid], address) => {
  expect(buildUrl(page, token, email, uuid)).toBe(address);
});
