/*
 * Holds what the host has picked in one amenity category while it is being edited, split into
 * names from the catalogue and names of the host's own. Both lists start from the spot in the
 * route params and then live in local state until save sends them, joined, as the whole value of
 * the field. After the update come the flash message and onSaved; an error ends up in an alert
 * instead.
 */
import { useState } from 'react';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { requestError } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { showAlert } from '@/platform/alert';
import { CATEGORY_MAPPING } from './categories';

const toggled = (names: readonly string[], name: string) =>
  names.includes(name) ? names.filter((other) => other !== name) : [...names, name];

/** What is chosen of one category: amenities of the catalogue, and those that the host has named. */
export const useCategory = (
  { name: category, amenities, spot }: SpotEditParams['EditAmenity'],
  onSaved: () => void,
) => {
  const field = CATEGORY_MAPPING[category]?.field;
  // Worked out on the first render alone, so that new params don't wipe edits. The Set drops
  // duplicates: with Pool and Shade in the catalogue, a stored Pool, Pool, Fire pit gives chosen
  // [Pool] and custom [Fire pit].
  const [first] = useState(() => {
    const known = new Set(amenities.map(({ name }) => name));
    const names = [...new Set((field && spot[field])?.flatMap(({ name }) => name ?? []))];
    return {
      chosen: names.filter((name) => known.has(name)),
      custom: names.filter((name) => !known.has(name)),
    };
  });
  const [chosen, setChosen] = useState(first.chosen);
  const [custom, setCustom] = useState(first.custom);
  const { updateSpot } = useUpdateSpot();
  const { busy, run } = useOneAtATime((error) => showAlert('', requestError(error).message));
  const showFlashMessage = useFlashMessage();

  const save = () =>
    void run(async () => {
      // A category that CATEGORY_MAPPING doesn't know has no field to write to, so nothing is sent
      // and onSaved isn't called.
      if (!field) return;
      await updateSpot({ variables: { id: spot.id, [field]: [...chosen, ...custom] } });
      showFlashMessage();
      onSaved();
    });

  return {
    chosen,
    custom,
    toggle: (name: string) => setChosen((names) => toggled(names, name)),
    removeCustom: (name: string) => setCustom((names) => names.filter((other) => other !== name)),
    addCustom: (name: string) => setCustom((names) => [...new Set([...names, name])]),
    save,
    busy,
  };
};
