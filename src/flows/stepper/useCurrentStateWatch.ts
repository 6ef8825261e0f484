import { useEffect, useState } from 'react';
import { useCurrentStepperState, useStepperContext } from './stepperContext';

/** The live values of those keys, as far as the record holds them. */
export const useCurrentStateWatch = <State extends object>(keys: readonly (keyof State & string)[]) => {
  const { watch } = useStepperContext();
  const currentState = useCurrentStepperState<State>();
  const read = () =>
    Object.fromEntries(
      keys.filter((key) => key in currentState).map((key) => [key, currentState[key]]),
    ) as Partial<State>;
  const [values, setValues] = useState(read);
  // Callers write their keys in place, so the list is a new one on every drawing.
  useEffect(() => watch(keys, () => setValues(read())));
  return values;
};
