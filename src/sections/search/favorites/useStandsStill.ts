import { useEffect, useState } from 'react';
import { READING_TIME } from '@/data/rules/constants';

/**
 * False for a moment after a list got shorter: the next row has come under the finger, and a second press was meant
 * for the row that has gone.
 */
export const useStandsStill = (count: number) => {
  const [seen, setSeen] = useState({ count, still: true });
  if (seen.count !== count) setSeen({ count, still: count > seen.count });
  useEffect(() => {
    if (seen.still) return undefined;
    const timer = setTimeout(() => setSeen({ count, still: true }), READING_TIME);
    return () => clearTimeout(timer);
  }, [seen.still, count]);
  return seen.still;
};
