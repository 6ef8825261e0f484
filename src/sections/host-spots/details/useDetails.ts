/*
 * Holds the answers of the details form, the marks on missing ones and the save. A press on save
 * reads the address from the field, checks it along with the answers, and then either marks the
 * gaps and scrolls to them, asks for the place again, or sends the update. The location comes from
 * useLocation and is merged in at the end.
 */
import { useState } from 'react';
import { requestError } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { showAlert } from '@/platform/alert';
import { afterPress } from '@/platform/press';
import { askForPlaceAgain } from '@/ui/maps/askForPlaceAgain';
import {
  type DetailsForm,
  detailsForm,
  type Missing,
  missingDetails,
  openSection,
  REQUIRED_TEXTS,
  sentDetails,
} from './detailsForm';
import { useLocation } from './useLocation';

const NOTHING: ReadonlySet<Missing> = new Set();

/** The form of a spot's details, and its save. */
export const useDetails = (
  spot: HostSpot,
  onSaved: () => void,
  scrollTo: (section: ReturnType<typeof openSection>) => void,
) => {
  // Built from the spot once, so a later refresh of the spot doesn't overwrite what the host has
  // typed.
  const [form, setForm] = useState(() => detailsForm(spot));
  const [missing, setMissing] = useState(NOTHING);
  const place = useLocation(spot);
  const { updateSpot } = useUpdateSpot();
  const { busy, run } = useOneAtATime((error) => showAlert('', requestError(error).message));
  const showFlashMessage = useFlashMessage();
  // Merging into the latest state lets two changes made before the next render both survive.
  const change = (changes: Partial<DetailsForm>) => setForm((latest) => ({ ...latest, ...changes }));

  const saveChanges = () => {
    // The text as it stands in the field, which may differ from the address of the chosen place.
    // Without a field it is blank and so counts as missing.
    const address = place.field.current?.getAddressText() ?? '';
    const found = missingDetails(form, address);
    // Set even when nothing is missing, which clears the marks of an earlier try.
    setMissing(found);
    if (found.size) {
      // Blanks look like an answer.
      change(
        Object.fromEntries(REQUIRED_TEXTS.filter((field) => found.has(field)).map((field) => [field, ''])),
      );
      scrollTo(openSection(found));
      return showAlert('Required fields', 'Please fill the required fields');
    }
    // The spot would stay where it was, whatever is typed.
    if (address !== place.address) return askForPlaceAgain();
    void run(async () => {
      // onSaved comes after the awaited update, so a failed one leaves the form open with its
      // answers.
      await updateSpot({ variables: { id: spot.id, ...sentDetails(form), ...place.location } });
      showFlashMessage();
      onSaved();
    });
  };

  // updateMissedValues compares sets by identity: saveChanges stores a new set on every press, so
  // a set other than the one seen here means newer marks, and they are kept.
  return {
    form,
    change,
    place,
    missing,
    /** The press that leaves the field may be one on "Save changes", whose marks stay. */
    updateMissedValues: (field: Missing) =>
      afterPress(() =>
        setMissing((latest) =>
          latest === missing ? new Set([...missing].filter((other) => other !== field)) : latest,
        ),
      ),
    saveChanges,
    busy,
  };
};

export type Details = ReturnType<typeof useDetails>;
