/*
 * Holds the form and the state around it, and hands the editor ready-made props for its date
 * picker and removal sheet. Saving and removing share one run and one busy flag, and both end in
 * finish, which leaves the screen.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { type DogRecord, useDeleteDog, useUpdateDog } from '@/data/operations/dogs/dogs';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useSaving } from '@/flows/flash-messages/useSaving';
import { useLeave } from '@/flows/navigation/useLeave';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { dogChanges, type DogDate, dogForm, type DogFormChange } from './dogForm';

/** The form of a dog's editor. What is read of the dog later on leaves it as it is. */
export const useDogEditor = (dog: DogRecord, navigation: GuestScreenProps<'EditDog'>['navigation']) => {
  // The initializer runs at the first render alone, so another dog passed later wouldn't refill
  // the form.
  const [form, setForm] = useState(() => dogForm(dog));
  const [showError, setShowError] = useState(false);
  // Names the date being picked; undefined closes the picker.
  const [pickedDate, setPickedDate] = useState<DogDate>();
  const [isRemoving, setIsRemoving] = useState(false);
  const { updateDog } = useUpdateDog();
  const { deleteDog } = useDeleteDog();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  const { busy, run } = useSaving();

  // Merges into the state as it is when the update is applied, so changes made in quick succession
  // don't overwrite each other.
  const change = (next: DogFormChange) =>
    setForm((current) => ({ ...current, ...(typeof next === 'function' ? next(current) : next) }));

  const { afterHide, onModalHide } = useAfterHide();

  const finish = () => {
    Keyboard.dismiss();
    leave();
    showFlashMessage();
  };

  return {
    form,
    change,
    showError,
    busy,
    save: () => {
      // An empty name stops the save before any request.
      if (!form.name) return setShowError(true);
      void run(async () => {
        // If this rejects, finish is skipped and the screen stays open with its form.
        await updateDog({ variables: dogChanges(dog.id, form) });
        finish();
      });
    },
    openDate: setPickedDate,
    datePicker: pickedDate && {
      time: form[pickedDate] ?? dayjs(),
      maximumDate: pickedDate === 'birthAt' ? dayjs().toDate() : undefined,
      onApplyPress: (day: Dayjs) => change({ [pickedDate]: day }),
      onClose: () => setPickedDate(undefined),
    },
    openRemoval: () => setIsRemoving(true),
    removal: {
      present: isRemoving,
      loading: busy,
      onModalHide,
      onClose: () => setIsRemoving(false),
      onSumbit: () =>
        void run(async () => {
          await deleteDog({ variables: { id: dog.id } });
          // Handed over before the sheet is told to close, so that leaving waits until it has
          // hidden.
          afterHide(finish);
          setIsRemoving(false);
        }),
    },
  };
};
