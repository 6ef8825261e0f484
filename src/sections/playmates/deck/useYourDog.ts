import { useState } from 'react';
import type { PlaymatesParams } from '@/app/routes/playmates';
import type { OwnDog } from './useDeck';

type Params = PlaymatesParams['PlaymatesMatching'];

/** The user's dog that looks for playmates: the picked one, else that of the link, else the first one. */
export const useYourDog = (dogs: readonly OwnDog[], params: Params) => {
  const [picked, setPicked] = useState<{ id: string; params: Params }>();
  const find = (dogId: string | undefined) => dogs.find(({ id }) => id === dogId);
  // Another link counts more than what was picked before it.
  const isValid = picked?.params === params;
  return {
    yourDog: find(isValid ? picked?.id : undefined) ?? find(params?.dog_id) ?? dogs[0],
    chooseDog: ({ id }: { id: string }) => setPicked({ id, params }),
  };
};
