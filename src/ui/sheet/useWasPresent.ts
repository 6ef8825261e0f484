import { useState } from 'react';

/** Whether something has been present yet. Until then its owner leaves it out, and the app starts without its code. */
export const useWasPresent = (present: boolean) => {
  const [wasPresent, setWasPresent] = useState(present);
  if (present && !wasPresent) setWasPresent(true);
  return wasPresent || present;
};
