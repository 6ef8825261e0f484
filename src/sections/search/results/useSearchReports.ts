/*
 * Runs two effects on the joined ids and not on the array, so a new array with the same spots in
 * the same order reports nothing again.
 */
import { useEffect } from 'react';
import { send } from '@/data/analytics/send';
import { customTrace, trackShowSpots } from '@/data/analytics/track';
import { UUID } from '@/data/client/storageKeys';
import { store } from '@/platform/store';

/** Tells the server which spots showed, and measures each wait for results. */
export const useSearchReports = (spots: readonly { id: string }[]) => {
  const ids = spots.map(({ id }) => id).join();
  const isEmpty = !ids;

  useEffect(() => {
    if (!isEmpty) return;
    const wait = customTrace('search_spots_trace');
    // Stops when the first spots arrive or the screen goes, through the promise, as the trace may
    // still be starting.
    return () => void wait.then((trace) => trace.stop());
  }, [isEmpty]);

  useEffect(() => {
    if (!ids) return;
    void send(async () => {
      const sessionUuid = await store.getItem(UUID);
      if (sessionUuid) await trackShowSpots({ ids: ids.split(','), sessionUuid });
    });
  }, [ids]);
};
