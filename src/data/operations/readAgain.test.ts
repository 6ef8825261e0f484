/*
 * Collects each name that follows `query` in the sources other than tests, and fails for names in
 * READ_AGAIN that aren't among them. The type check accepts any string there, so it wouldn't
 * notice a renamed query.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { READ_AGAIN } from './readAgain';

test('every name that is read again is a query of the app', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.tsx?$/.test(file),
  );
  const queries = new Set(
    sources.flatMap((file) =>
      [...readFileSync(`src/${file}`, 'utf8').matchAll(/\bquery (\w+)/g)].map(([, name]) => name),
    ),
  );
  const unknown = Object.values(READ_AGAIN)
    .flat()
    .filter((name) => !queries.has(name));
  expect(unknown).toEqual([]);
});
