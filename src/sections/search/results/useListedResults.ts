import { useState } from 'react';
import type { UserPosition } from './searchRequest';
import type { useSearchSpots } from './useSearchSpots';

/** With the position that their distances are told from. */
type Results = ReturnType<typeof useSearchSpots> & { userPosition: UserPosition };

/**
 * The results for the list. While somebody reads the cards the search may go on to where the guest turns out to be: until
 * it has its answer, the cards stay. They go when anything in `wanted` changes.
 */
export const useListedResults = (results: Results, wanted: readonly unknown[]): Results => {
  const [last, setLast] = useState({ results, wanted });
  const isSameWish = wanted.every((wish, index) => wish === last.wanted[index]);
  const { loading, spots } = results;
  if (!loading && (!isSameWish || spots !== last.results.spots)) setLast({ results, wanted });
  return loading && isSameWish && last.results.spots.length
    ? { ...last.results, loadNextPage: undefined }
    : results;
};
