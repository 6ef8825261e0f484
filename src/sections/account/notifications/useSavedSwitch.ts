import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';

/** A switch that moves at once and is saved then. One that could not be saved goes back and says so. */
export const useSavedSwitch = (stored: boolean, save: (value: boolean) => Promise<unknown>) => {
  const [chosen, setChosen] = useState<boolean>();
  const { busy, run } = useOneAtATime();

  const change = async (next: boolean) => {
    if (busy) return;
    setChosen(next);
    if (!(await run(() => save(next)))) setChosen(undefined);
  };
  return [chosen ?? stored, (next: boolean) => void change(next)] as const;
};
