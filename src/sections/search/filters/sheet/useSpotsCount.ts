import { useEffect, useState } from 'react';
import type { SearchFilter } from '../../searchFilter';
import { closeFilter } from './sheetFilter';

/** Time for the next press before the spots are counted. */
const PAUSE = 300;

/** How many spots the filters leave. The last count stays until the next one is there; a failed one is undefined. */
export const useSpotsCount = (
  filter: SearchFilter,
  countSpots: (filter: SearchFilter) => Promise<number | undefined>,
) => {
  const [counted, setCounted] = useState<{ filter: SearchFilter; count?: number }>();

  useEffect(() => {
    let isCurrent = true;
    const count = async () => {
      const found = await countSpots(closeFilter(filter)).catch(() => undefined);
      if (isCurrent) setCounted({ filter, count: found });
    };
    const timer = setTimeout(() => void count(), PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [filter, countSpots]);

  return { count: counted?.count, counting: counted?.filter !== filter };
};
