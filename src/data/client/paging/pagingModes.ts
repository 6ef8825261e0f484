import { dayjs } from '@/data/rules/dayjs';
import type { Page } from './pagedLists';
import { resetOffsetQueryLimit, resetPagedLimit } from './trimPagedLists';

export type PagingMode = 'offset' | 'page' | 'spotsPage' | 'chatsList' | 'from-to' | 'skip';

/** What a request says about its place in the list. */
export interface Place {
  offset?: number | null;
  page?: number | null;
  limit?: number | null;
  skip?: number | null;
  first?: number | null;
  from?: string | null;
  to?: string | null;
  // Marks for the cache's merge rules: windows of time in place of pages, and a next page or window.
  fromTo?: boolean;
  merge?: boolean;
}

/** `list` is the value that holds the list in a query's data, as far as it is loaded. */
interface PagingRules {
  hasData: (list: unknown) => boolean;
  /** Whether that answer was the last page. */
  isLast: (answer: unknown, variables: Place) => boolean;
  /** True when the list itself says that more follows. */
  hasMore?: (list: unknown) => boolean;
  /** Whether pages after the first are loaded, which the first one would take the place of. */
  hasLaterPages?: (list: unknown, limit?: number | null) => boolean;
  /** `latest` is the place that was asked for last. */
  next: (list: unknown, latest: Place) => Place;
  first: Place;
  /** Cuts the cached lists back to their first page. */
  trim?: (dataPath: string, limit?: number | null) => void;
}

const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0);

const pages = (pageField?: string): PagingRules => {
  const pageOf = (list: unknown) => {
    const value = (list ?? {}) as Record<string, Page | null | undefined>;
    return (pageField ? value[pageField] : (value as Page)) ?? {};
  };
  const numbers = (list: unknown) => {
    const { currentPage, totalPages } = pageOf(list).metadata ?? {};
    return { currentPage: currentPage ?? 0, totalPages: totalPages ?? 0 };
  };
  const itemsIn = (list: unknown) => lengthOf(pageOf(list).collection);
  const hasMore = (list: unknown) => numbers(list).currentPage < numbers(list).totalPages;
  return {
    hasData: (list) => itemsIn(list) > 0,
    isLast: (answer) => !hasMore(answer),
    hasMore,
    hasLaterPages: (list, limit) => itemsIn(list) > (limit ?? Infinity),
    next: (list) => {
      const { currentPage, totalPages } = numbers(list);
      return { page: pageField && totalPages === 1 ? 1 : currentPage + 1 };
    },
    first: { page: 1 },
    trim: (dataPath, limit) => resetPagedLimit(dataPath, limit, pageField),
  };
};

export const pagingModes: Record<PagingMode, PagingRules> = {
  offset: {
    hasData: (list) => lengthOf(list) > 0,
    isLast: (answer, { limit }) => lengthOf(answer) < (limit ?? 0),
    next: (list) => ({ offset: lengthOf(list) }),
    first: { offset: 0 },
    trim: resetOffsetQueryLimit,
  },
  page: pages(),
  spotsPage: pages('spots'),
  chatsList: pages('channelsPagedV2'),
  'from-to': {
    hasData: (list) => Array.isArray((list as Page | null | undefined)?.collection),
    isLast: () => false,
    next: (_, { to }) => ({ from: to, to: dayjs(to).add(1, 'month').toISOString() }),
    first: {},
  },
  skip: {
    hasData: (list) => lengthOf(list) > 0,
    isLast: (answer, { first }) => lengthOf(answer) < (first ?? 0),
    // The first next page of a list asks for its last three items again, unless it would bring nothing else.
    next: (list, { skip, first }) => {
      const pageSize = first ?? 0;
      if (skip) return { skip: skip + pageSize };
      return { skip: pageSize > 3 ? Math.max(0, lengthOf(list) - 3) : lengthOf(list) };
    },
    first: { skip: 0 },
  },
};
