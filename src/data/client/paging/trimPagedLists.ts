import { cache } from '../cache';
import type { Page } from './pagedLists';

/** Changes every cached list of that field of the root query; a list without key arguments stays. */
const changeLists = (field: string, change: (list: unknown) => unknown) =>
  cache.modify({
    fields: (value: unknown, { storeFieldName }) =>
      storeFieldName.startsWith(`${field}:`) ? change(value) : value,
  });

export const resetOffsetQueryLimit = (field: string, limit?: number | null) =>
  changeLists(field, (list) => (Array.isArray(list) ? list.slice(0, limit ?? undefined) : list));

/** One page holds what its own request asked for, which may be more than `limit`: it stays whole. */
const firstPage = (page: Page, limit?: number | null): Page =>
  (page.metadata?.currentPage ?? 1) > 1
    ? {
        ...page,
        collection: page.collection?.slice(0, limit ?? undefined),
        metadata: { ...page.metadata, currentPage: 1 },
      }
    : page;

/** `pageField` names the page within the field's value, where it isn't the value itself. */
export const resetPagedLimit = (field: string, limit?: number | null, pageField?: string) =>
  changeLists(field, (list) => {
    if (typeof list !== 'object' || list === null) return list;
    if (!pageField) return firstPage(list, limit);
    const { [pageField]: page } = list as Record<string, Page | null | undefined>;
    return page ? { ...list, [pageField]: firstPage(page, limit) } : list;
  });
