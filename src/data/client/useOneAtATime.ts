import { useRef, useState } from 'react';

/** Runs a task unless one is running: a second press can come before the button shows that it is busy. */
export const useOneAtATime = () => {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async (task: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await task();
    } finally {
      running.current = false;
      setBusy(false);
    }
  };
  return { busy, run };
};
