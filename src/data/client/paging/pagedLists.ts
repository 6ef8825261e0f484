import type { FieldPolicy } from '@apollo/client';

type KeyArguments = readonly string[] | false;

type Maybe<Value> = Value | null | undefined;

export interface Page {
  collection?: readonly unknown[] | null;
  metadata?: { currentPage?: number | null; totalPages?: number | null } | null;
}

/** Writes the items at their places. A page shorter than what was asked for ends the list. */
export const mergeAtOffset = (
  cached: Maybe<readonly unknown[]>,
  incoming: readonly unknown[],
  offset: number,
  pageSize: Maybe<number>,
) => {
  const merged = cached?.slice() ?? [];
  incoming.forEach((item, index) => {
    merged[offset + index] = item;
  });
  return pageSize && incoming.length < pageSize ? merged.slice(0, offset + incoming.length) : merged;
};

const follows = (incoming: Page, cached: Maybe<Page>) =>
  (incoming.metadata?.currentPage ?? 0) > (cached?.metadata?.currentPage ?? 0);

const append = (cached: Maybe<Page>, incoming: Page): Page =>
  cached
    ? { ...incoming, collection: [...(cached.collection ?? []), ...(incoming.collection ?? [])] }
    : incoming;

/** A page that arrives again starts the list over. */
export const mergePage = (cached: Maybe<Page>, incoming: Page) =>
  follows(incoming, cached) ? append(cached, incoming) : incoming;

/** A page that arrives again changes nothing. */
export const mergeNewPage = (cached: Maybe<Page>, incoming: Page) =>
  cached && !follows(incoming, cached) ? cached : append(cached, incoming);

export const customOffsetLimitPagination = (
  keyArgs: KeyArguments = false,
  offsetArgument = 'offset',
): FieldPolicy<readonly unknown[] | null> => ({
  keyArgs,
  merge: (cached, incoming, { args }) =>
    incoming && mergeAtOffset(cached, incoming, args?.[offsetArgument] ?? 0, args?.limit ?? args?.first),
});

/**
 * A list that is read by pages or, with the variable `fromTo`, by windows of time. A window replaces the one
 * before, unless it was asked for as the next one.
 */
export const pageOrFromToPagination = (
  keyArgs: KeyArguments = false,
  windowKeyArgs: KeyArguments = false,
): FieldPolicy<Page | null> => ({
  keyArgs: (_, { variables }) => (variables?.fromTo ? windowKeyArgs : keyArgs),
  merge: (cached, incoming, { variables }) => {
    if (!incoming) return incoming;
    if (!variables?.fromTo) return mergePage(cached, incoming);
    return variables.merge ? append(cached, incoming) : incoming;
  },
});

export const pagePagination: FieldPolicy<{ spots?: Page | null } | null> = {
  keyArgs: ['filtersNew', 'center', 'bounds', 'withDistanceFrom', 'sortBy'],
  merge: (cached, incoming) => {
    if (!cached?.spots || !incoming?.spots) return incoming;
    const spots = mergeNewPage(cached.spots, incoming.spots);
    return spots === cached.spots ? cached : { ...incoming, spots };
  },
};

export const chatsPagePagination: FieldPolicy<Page | null> = {
  keyArgs: ['channelType'],
  merge: (cached, incoming) => incoming && mergeNewPage(cached, incoming),
};
