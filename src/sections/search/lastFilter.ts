import { parseStored } from '@/data/client/parseStored';
import { SEARCH_FILTERS } from '@/data/client/storageKeys';
import { store } from '@/platform/store';
import { isRecord, readSearchFilter } from './readSearchFilter';
import type { SearchFilter } from './searchFilter';

const NONE: SearchFilter = {};

/** What the device's store holds, as far as it was read or written in this run of the app. */
let last: { text: string | null; filter: SearchFilter } = { text: null, filter: NONE };

/** The filters of the last search, at once. */
export const lastFilter = () => last.filter;

/** The same object as before, unless the store holds something else. */
export const readLastFilter = async () => {
  const text = await store.getItem(SEARCH_FILTERS);
  if (text !== last.text) {
    const record: unknown = parseStored(text);
    last = { text, filter: isRecord(record) ? readSearchFilter(record) : NONE };
  }
  return last.filter;
};

export const keepFilter = (filter: SearchFilter) => {
  const text = JSON.stringify(filter);
  last = { text, filter };
  return store.setItem(SEARCH_FILTERS, text);
};
