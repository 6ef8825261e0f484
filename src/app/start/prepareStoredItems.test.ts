/*
 * Fills the local storage, runs the preparation and compares all that is stored afterwards, so an
 * unexpected item fails a row just as a missing one does.
 */
import { prepareStoredItems } from './prepareStoredItems';

const start = async (stored: Record<string, string>) => {
  localStorage.clear();
  for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
  await prepareStoredItems();
  // Below `length` each index has a key, so none is null here.
  const names = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i)!);
  return Object.fromEntries(names.map((name) => [name, localStorage.getItem(name)]));
};

/**
 * Each start overwrites both, so even a stored "Seattle" is gone and the rows needn't name them.
 */
const noPlace = { lastAddress: '', lastLocation: '' };
const filters = (filter: object) => ({ searchFilters: JSON.stringify(filter) });

test.each([
  [
    'a new installation',
    {},
    { uuid: expect.stringMatching(/^[\da-f-]{36}$/), newFortyCreditMax: '1', playmates: '1' },
  ],
  ['a later start', { uuid: 'known', lastAddress: 'Seattle' }, { uuid: 'known' }],
  [
    'a search for a day',
    { uuid: 'known', ...filters({ size: 2, availableDates: ['2024-03-05'] }) },
    { uuid: 'known', ...filters({ size: 2 }) },
  ],
  [
    'unreadable filters',
    { uuid: 'known', searchFilters: '{availableDates' },
    { uuid: 'known', searchFilters: '{availableDates' },
  ],
])('%s', async (_, before, after) => {
  expect(await start(before)).toEqual({ ...noPlace, ...after });
});
