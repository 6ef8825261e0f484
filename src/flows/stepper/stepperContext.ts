import { createContext, useContext } from 'react';
import type { liveRecord, StepperRecord } from './liveRecord';

/** What the steps and the header have in common. */
export interface StepperOperations extends ReturnType<typeof liveRecord> {
  /** As committed last. The fields of a step start from it. */
  state: StepperRecord;
  commit: () => void;
  /** Commits and goes to the next step; stays on the last one. */
  submit: () => void;
  /** Commits and goes to the previous step; leaves the screen from the first one, without a commit. */
  goBack: () => void;
  skip: () => void;
  navigate: (id: string, commitFirst?: boolean) => void;
  isSubmitting: boolean;
  setSubmitting: (isSubmitting: boolean) => void;
}

export const StepperContext = createContext<StepperOperations | undefined>(undefined);

export const useStepperContext = () => {
  const operations = useContext(StepperContext);
  if (!operations) throw new Error('There is no stepper around this step');
  return operations;
};

// A step knows the record that its screen gave to the stepper, and names its type.

export const useStepperState = <State extends object>() => useStepperContext().state as State;

export const useCurrentStepperState = <State extends object>() => useStepperContext().currentState as State;

export const useStepSubmit = () => useStepperContext().submit;

export const useStepNavigate = () => useStepperContext().navigate;
