/*
 * Pins down how a newly loaded page joins the part of a list that is cached already. Two tables
 * run the merge functions on their own, with lists written as texts of one letter per item. The
 * last test goes through the real cache with a query, so there the field's key arguments count as
 * well as its merge rule. Its steps build on one another: what a read finds depends on the writes
 * before it.
 */
import { graphql } from '@/data/schema/graphql';
import { cache } from '../cache';
import { mergeAtOffset, mergeNewPage, mergePage } from './pagedLists';

const list = (text: string) => text.split('');

test.each([
  { name: 'the next page', cached: 'abc', incoming: 'xy', offset: 2, merged: 'abxy' },
  { name: 'the first page of a new list', cached: '', incoming: 'xy', offset: 0, merged: 'xy' },
  { name: 'a repeated page', cached: 'abcd', incoming: 'xy', offset: 0, merged: 'xycd' },
  { name: 'a full page', cached: 'abcd', incoming: 'xy', offset: 0, size: 2, merged: 'xycd' },
  {
    name: 'a shorter page, which ends the list',
    cached: 'abcd',
    incoming: 'x',
    offset: 0,
    size: 2,
    merged: 'x',
  },
  { name: 'an empty page at the end', cached: 'abc', incoming: '', offset: 3, size: 2, merged: 'abc' },
])('by offset: $name', ({ cached, incoming, offset, size, merged }) => {
  // With size 2, 'x' at offset 0 first gives 'xbcd' and is then cut to 0 + 1 items. Rows without a
  // size are not cut.
  expect(mergeAtOffset(list(cached), list(incoming), offset, size)).toEqual(list(merged));
});

test('by offset: places between the old end and the offset stay empty', () => {
  // Writing to index 3 of a one-item list leaves holes, which toEqual treats like undefined,
  // though the length of four still counts.
  expect(mergeAtOffset(['a'], ['x'], 3, undefined)).toEqual(['a', undefined, undefined, 'x']);
  expect(mergeAtOffset(undefined, ['x'], 1, undefined)).toEqual([undefined, 'x']);
});

const page = (currentPage: number, items: string) => ({
  collection: list(items),
  metadata: { currentPage, totalPages: 3 },
});

test.each([
  {
    name: 'the first page',
    cached: undefined,
    incoming: page(1, 'xy'),
    replaced: page(1, 'xy'),
    kept: page(1, 'xy'),
  },
  {
    name: 'the next page',
    cached: page(1, 'ab'),
    incoming: page(2, 'xy'),
    replaced: page(2, 'abxy'),
    kept: page(2, 'abxy'),
  },
  {
    name: 'the first page again',
    cached: page(3, 'abcdef'),
    incoming: page(1, 'xy'),
    replaced: page(1, 'xy'),
    kept: page(3, 'abcdef'),
  },
])('by page: $name', ({ cached, incoming, replaced, kept }) => {
  // Page 1 doesn't come after a cached page 3, so in the last row the two functions part: the
  // first takes the new page alone, the second hands back the cached list.
  expect(mergePage(cached, incoming)).toEqual(replaced);
  expect(mergeNewPage(cached, incoming)).toEqual(kept);
});

test('windows of time share one list per spots, apart from the lists by page', () => {
  const query = graphql(`
    query cachedVisits($from: ISO8601DateTime, $spots: [ID!]) {
      reservationsPaged(from: $from, spots: $spots) {
        collection { id }
      }
    }
  `);
  const spots = ['101'];
  // The query doesn't declare `fromTo` and `merge`; the field's policy reads them from the
  // variables that are passed along.
  const write = (id: string, variables: { from: string; fromTo?: boolean; merge?: boolean }) =>
    cache.writeQuery({
      query,
      variables: { spots, ...variables },
      data: { reservationsPaged: { collection: [{ id }] } },
    });
  const read = (variables: { from: string; fromTo?: boolean }) =>
    cache
      .readQuery({ query, variables: { spots, ...variables } })
      ?.reservationsPaged?.collection.map(({ id }) => id);

  write('1', { from: 'May' });
  write('2', { from: 'May', fromTo: true });
  write('3', { from: 'June', fromTo: true });
  // June took the place of May and is found under 'May' too, so `from` is no part of a window's
  // key.
  expect(read({ from: 'May', fromTo: true })).toEqual(['3']);
  write('4', { from: 'July', fromTo: true, merge: true });
  expect(read({ from: 'May', fromTo: true })).toEqual(['3', '4']);
  expect(read({ from: 'May' })).toEqual(['1']);
  expect(read({ from: 'June' })).toBeUndefined();
});
