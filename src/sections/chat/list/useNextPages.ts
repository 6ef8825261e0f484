import { useCallback, useRef, useState } from 'react';

/**
 * Reads the pages after the first one as they are asked for. Conversations move down the pages as others begin, so a
 * page may bring none that isn't listed: then the next one follows. `append` answers whether it brought some.
 */
export const useNextPages = (totalPages: number, append: (page: number) => Promise<boolean>) => {
  const [page, setPage] = useState(1);
  const [isReading, setIsReading] = useState(false);
  // The list can ask twice before the next render.
  const isLocked = useRef(false);

  const load = async () => {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsReading(true);
    try {
      for (let next = page + 1, isNew = false; next <= totalPages && !isNew; next += 1) {
        isNew = await append(next);
        setPage(next);
      }
    } finally {
      isLocked.current = false;
      setIsReading(false);
    }
  };
  return {
    isReading,
    load: page < totalPages && !isReading ? load : undefined,
    startOver: useCallback(() => setPage(1), []),
  };
};
