import { useEffect, useState } from 'react';
import type { Spot } from '@/app/routes/records';
import { readNow } from '@/data/client/readNow';
import { GET_SPOT } from '@/data/operations/spots/spots';
import { showAlert } from '@/platform/alert';

type Extra = NonNullable<Spot['extras']>[number];

/** The extras of a booking. One that the host takes away meanwhile goes, and the guest who ticked it here is told. */
export const useChosenExtras = ({ id: spotId, extras }: Spot, savedIds?: readonly string[] | null) => {
  const [saved] = useState(() => extras?.filter(({ id }) => savedIds?.includes(id)) ?? []);
  const [ticked, setTicked] = useState(saved);
  const chosen = ticked.flatMap(({ id }) => extras?.find((extra) => extra.id === id) ?? []);
  const ids = chosen.map(({ id }) => id);

  const lost = ticked
    .filter((extra) => !ids.includes(extra.id) && !saved.includes(extra))
    .map(({ title }) => (title ? `“${title}”` : 'an extra'))
    .join(' and ');
  useEffect(() => {
    if (lost) showAlert('Please check the extras', `The host doesn’t offer ${lost} any more.`);
  }, [lost]);

  return {
    chosen,
    ids,
    toggle: (extra: Extra) =>
      setTicked(ids.includes(extra.id) ? ticked.filter(({ id }) => id !== extra.id) : [...ticked, extra]),
    /** Whether the host offers all of them at this moment. */
    check: async () => {
      if (!ids.length) return true;
      const spot = await readNow(GET_SPOT, { id: spotId });
      return ids.every((id) => spot.extras?.some((extra) => extra.id === id));
    },
  };
};
