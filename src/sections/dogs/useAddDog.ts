import { useRef } from 'react';
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { GET_USER, useGetUser } from '@/data/operations/people/currentUser';
import { useCreateDog } from '@/data/operations/dogs/dogs';
import { READ_AGAIN } from '@/data/operations/readAgain';

/** Gives the function that adds a dog, never twice, and answers its id. */
export const useAddDog = () => {
  const { user } = useGetUser();
  const { createDog } = useCreateDog();
  /** The dogs before an addition of which nobody knows yet whether it went through. */
  const inDoubt = useRef<readonly string[]>(undefined);

  return async (name: string) => {
    const known = inDoubt.current ?? user?.dogs?.map(({ id }) => id) ?? [];
    const look = async () => {
      const { dogs } = await readNow(GET_USER);
      inDoubt.current = undefined;
      return dogs?.find((dog) => dog.name === name && !known.includes(dog.id))?.id;
    };
    const send = async () => (await createDog({ variables: { name } })).data?.createDog?.id;

    const earlier = inDoubt.current && (await look());
    if (earlier) return earlier;
    inDoubt.current = known;
    const added = await answerOrFind(send(), { look, readAgain: READ_AGAIN.user });
    inDoubt.current = undefined;
    return added;
  };
};
