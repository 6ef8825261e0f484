import { baseUrl } from '@/data/client/environment';
import { ownLink } from './redirect';

test.each([
  ['fennock://visit/5', 'fennock://visit/5'],
  [`${baseUrl}/visit/5`, 'fennock://visit/5'],
  [`${baseUrl}.evil.example/visit/5`, undefined],
  ['https://evil.example', undefined],
  ['fromHostProfile', undefined],
  [undefined, undefined],
])('after a sign-in %s opens as %s', (address, link) => {
  expect(ownLink(address)).toBe(link);
});
