import { useRef } from 'react';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useCreateDog, useDeleteDog } from '@/data/operations/dogs/dogs';

/**
 * Adds and removes dogs of the signed-in user. When an answer gets lost, the user's dogs tell whether the server made
 * the change: no dog is added twice.
 */
export const useDogChanges = () => {
  const { user, refetch } = useGetUser();
  const { createDog } = useCreateDog();
  const { deleteDog } = useDeleteDog();
  /** The dogs before an addition of which nobody knows yet whether it went through. */
  const inDoubt = useRef<readonly string[]>(undefined);

  const readDogs = async () => (await refetch()).data?.me?.dogs ?? undefined;

  /** The id of the new dog. */
  const addDog = async (name: string) => {
    const known = inDoubt.current ?? user?.dogs?.map(({ id }) => id) ?? [];
    const findAdded = async () => {
      const dogs = await readDogs();
      if (dogs) inDoubt.current = undefined;
      return dogs?.find((dog) => dog.name === name && !known.includes(dog.id))?.id;
    };

    const earlier = inDoubt.current && (await findAdded());
    if (earlier) return earlier;
    inDoubt.current = known;
    try {
      const { data } = await createDog({ variables: { name } });
      if (!data?.createDog) throw new Error('Your dog could not be added. Please try again.');
      inDoubt.current = undefined;
      return data.createDog.id;
    } catch (error) {
      const added = await findAdded().catch(() => undefined);
      if (!added) throw error;
      return added;
    }
  };

  const removeDog = async (id: string) => {
    try {
      await deleteDog({ variables: { id } });
    } catch (error) {
      const dogs = await readDogs().catch(() => undefined);
      if (!dogs || dogs.some((dog) => dog.id === id)) throw error;
    }
  };

  return { addDog, removeDog };
};
