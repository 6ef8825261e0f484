import { useCallback, useState } from 'react';
import { useStepperContext } from './stepperContext';

type Update<Value> = Value | ((liveValue: Value | undefined) => Value);

/**
 * A value that a step edits, as `useState` holds one. It starts as committed, or from `initialValue` when that is
 * empty, and goes into the live record with each change.
 */
export const useStepState = <Value>(key: string, initialValue: Value) => {
  const { state, currentState, write } = useStepperContext();
  const [value, setValue] = useState(() => (state[key] as Value) || initialValue);
  const update = useCallback(
    (change: Update<Value>) => {
      const next = change instanceof Function ? change(currentState[key] as Value | undefined) : change;
      setValue(() => next);
      write(key, next);
    },
    [key, currentState, write],
  );
  return [value, update] as const;
};
