/*
 * Holds the form of a first dog and saves it in two steps: `addDog` makes the dog from its name
 * alone, then `updateDog` sends the whole form. Nothing is sent while a field is missing; the
 * press then only turns the errors on.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useUpdateDog } from '@/data/operations/dogs/dogs';
import { useSaving } from '@/flows/flash-messages/useSaving';
import type { DogLevels } from '@/sections/dogs/LevelSelect';
import { useAddDog } from '@/sections/dogs/useAddDog';

interface FirstDog extends DogLevels {
  name: string;
  about: string;
  neutered: boolean | null;
}

const UNKNOWN: FirstDog = {
  name: '',
  about: '',
  socializationLevel: null,
  energyLevel: null,
  trainingLevel: null,
  neutered: null,
};

/** "No" is an answer too. */
const isMissing = (value: FirstDog[keyof FirstDog]) => value === null || value === '';

/** The form that makes a dog, once: what is sent later on changes the same one. */
export const useFirstDog = (onSaved: (dogId: string) => void) => {
  const [form, setForm] = useState(UNKNOWN);
  const [wasTried, setWasTried] = useState(false);
  // A ref, since a new id needs no render and the next `save` has to see it at once.
  const dogId = useRef<string>(undefined);
  const addDog = useAddDog();
  const { updateDog } = useUpdateDog();
  const { busy, run } = useSaving();

  return {
    form,
    change: (next: Partial<FirstDog>) => setForm((current) => ({ ...current, ...next })),
    isMissed: (field: keyof FirstDog) => wasTried && isMissing(form[field]),
    busy,
    save: () => {
      if (Object.values(form).some(isMissing)) return setWasTried(true);
      void run(async () => {
        const id = dogId.current ?? (await addDog(form.name));
        // Kept before the update: if that fails, the next press finds the id, skips `addDog` and
        // only updates.
        dogId.current = id;
        await updateDog({ variables: { id, ...form } });
        Keyboard.dismiss();
        onSaved(id);
      });
    },
  };
};
