/*
 * Sends the requests that add or remove a dog and, through `answerOrFind`, gives each a way to
 * find out from the list of dogs whether it took effect. An addition also leaves a note of the
 * dogs known before it, kept in a ref between calls. A later call reads that note first and looks
 * for the dog before it sends anything.
 */
import { useRef } from 'react';
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { GET_USER, useGetUser } from '@/data/operations/people/currentUser';
import { useCreateDog, useDeleteDog } from '@/data/operations/dogs/dogs';
import { READ_AGAIN } from '@/data/operations/readAgain';

const readDogs = async () => {
  const dogs = (await readNow(GET_USER))?.me?.dogs;
  // An unreadable list must not pass for an empty one: `every` is true of an empty list, so
  // `removeDog` would take the dog for removed.
  if (!dogs) throw new Error('The dogs can’t be read.');
  return dogs;
};

const readAgain = READ_AGAIN.user;

/** Adds and removes dogs of the signed-in user: no dog is added twice. */
export const useDogChanges = () => {
  const { user } = useGetUser();
  const { createDog } = useCreateDog();
  const { deleteDog } = useDeleteDog();
  /** The dogs before an addition of which nobody knows yet whether it went through. */
  const inDoubt = useRef<readonly string[]>(undefined);

  /** The id of the new dog. */
  const addDog = async (name: string) => {
    // The older note wins over the current list. If the user was read again since, that list may
    // already hold the dog in doubt, which would then count as known and not be found.
    const known = inDoubt.current ?? user?.dogs?.map(({ id }) => id) ?? [];
    const look = async () => {
      const dogs = await readDogs();
      // Reached only once the list was read. If the reading throws, the doubt remains for the next
      // call.
      inDoubt.current = undefined;
      // The name alone is not enough, as the user may already have a dog of that name. Only an id
      // that wasn't there before counts.
      return dogs.find((dog) => dog.name === name && !known.includes(dog.id))?.id;
    };
    const send = async () => (await createDog({ variables: { name } })).data?.createDog?.id;

    // With dogs 1 and 2 noted and "Rex" in doubt, a second call for "Rex" that now reads 1, 2 and
    // a 3 of that name returns 3 and sends nothing. Without a note there is no extra reading.
    const earlier = inDoubt.current && (await look());
    if (earlier) return earlier;
    // Must be set before sending. If the line below throws, the note is still there unless `look`
    // has settled the matter and cleared it.
    inDoubt.current = known;
    const added = await answerOrFind(send(), { look, readAgain });
    inDoubt.current = undefined;
    return added;
  };

  const removeDog = async (id: string) => {
    const send = async () => (await deleteDog({ variables: { id } })).data?.deleteDog;
    // The id settles the question by itself, so a removal needs no note of the dogs before it.
    const look = async () => (await readDogs()).every((dog) => dog.id !== id);
    await answerOrFind(send(), { look, readAgain });
  };

  return { addDog, removeDog };
};
