import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';

/** A switch that moves at once and is saved then. One that could not be saved goes back and says so. */
export const useSavedSwitch = (stored: boolean, save: (value: boolean) => Promise<unknown>) => {
  const { refetch } = useGetUser();
  const [chosen, setChosen] = useState<boolean>();
  const { busy, run } = useOneAtATime();
  const value = chosen ?? stored;

  const change = async (next: boolean) => {
    if (busy) return;
    const isSaved = await run(async () => {
      setChosen(next);
      await save(next);
    });
    if (isSaved) return;
    setChosen(value);
    // Only the answer may have got lost.
    await refetch().then(
      () => setChosen(undefined),
      () => undefined,
    );
  };
  return [value, (next: boolean) => void change(next)] as const;
};
