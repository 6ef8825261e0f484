import { useCallback, useRef, useState } from 'react';

/** State that changes by plain functions. What runs late reads in `current` how it is by then. */
export const useCurrentState = <Value>(initial: Value) => {
  const [value, setValue] = useState(initial);
  const current = useRef(initial);
  const change = useCallback((next: (value: Value) => Value) => {
    current.current = next(current.current);
    setValue(current.current);
  }, []);
  return { value, current, change };
};
