import { useEffect, useState } from 'react';
import { readNow } from '@/data/client/readNow';
import { GET_SPOT } from '@/data/operations/spots/spots';
import { showAlert } from '@/platform/alert';

interface AnyExtra {
  id: string;
  title?: string | null;
}

/**
 * The extras that a guest has chosen for a visit. One that the host takes away meanwhile goes, and the guest is told.
 * `first` are those chosen at the opening; none as long as nobody knows what is offered.
 */
export const useChosenExtras = <Extra extends AnyExtra>(
  offered: readonly Extra[],
  first: readonly Extra[] | undefined,
) => {
  const [ticked, setTicked] = useState(first);
  if (!ticked && first) setTicked(first);
  const chosen = ticked?.flatMap(({ id }) => offered.find((extra) => extra.id === id) ?? []) ?? [];
  const ids = chosen.map(({ id }) => id);

  const lost = ticked
    ?.filter(({ id }) => !ids.includes(id))
    .map(({ title }) => (title ? `“${title}”` : 'an extra'))
    .join(' and ');
  useEffect(() => {
    if (lost) showAlert('Please check the extras', `The host doesn’t offer ${lost} any more.`);
  }, [lost]);

  return {
    chosen,
    ids,
    toggle: (extra: Extra) =>
      setTicked(ids.includes(extra.id) ? chosen.filter(({ id }) => id !== extra.id) : [...chosen, extra]),
  };
};

/** Whether the host offers all of these at this moment. Who has chosen one that is gone hears of it by that. */
export const areExtrasOffered = async (spotId: string, ids: readonly string[]) => {
  if (!ids.length) return true;
  const { extras } = await readNow(GET_SPOT, { id: spotId });
  return ids.every((id) => extras?.some((extra) => extra.id === id));
};
