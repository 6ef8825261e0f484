import { graphqlClient } from '@/data/client/graphqlClient';
import { parseStored } from '@/data/client/parseStored';
import { SEARCH_FILTERS } from '@/data/client/storageKeys';
import { store } from '@/platform/store';
import { isRecord, readSearchFilter } from './readSearchFilter';
import type { SearchFilter } from './searchFilter';

const NONE: { text: string | null; filter: SearchFilter } = { text: null, filter: {} };

/** What the device's store holds, as far as it was read or written in this run of the app. */
let last = NONE;

// Nobody searches by the filters of the person before them.
graphqlClient.onClearStore(async () => void (last = NONE));

/** The filters of the last search, at once. */
export const lastFilter = () => last.filter;

/**
 * The same object as before, unless the store holds another one. It holds none when a session has ended whose person
 * may come back.
 */
export const readLastFilter = async () => {
  const text = await store.getItem(SEARCH_FILTERS);
  if (text && text !== last.text) {
    const record: unknown = parseStored(text);
    last = { text, filter: isRecord(record) ? readSearchFilter(record) : NONE.filter };
  }
  return last.filter;
};

export const keepFilter = (filter: SearchFilter) => {
  const text = JSON.stringify(filter);
  last = { text, filter };
  return store.setItem(SEARCH_FILTERS, text);
};
