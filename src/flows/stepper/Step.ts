import type { ComponentType, FC } from 'react';
import type { StepperRecord } from './liveRecord';

export interface StepProps {
  /** Names the step for `navigate`. */
  id?: string;
  title?: string;
  /** Gets `props`, what the stepper hands to all steps, and `isSubmitting`. */
  component: ComponentType<never>;
  /** Can't be skipped. */
  required?: boolean;
  props?: object;
  /** Runs in place of the usual skip, which goes to the next step. */
  onSkipSubmit?: (state: StepperRecord) => Promise<unknown>;
}

/** Declares a step of the `Stepper` around it; draws nothing itself. */
export const Step: FC<StepProps> = () => null;
