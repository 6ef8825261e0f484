/*
 * Passes a stepper's position and step count on to the shared progress bar unchanged.
 */
import { ProgressBar } from '@/ui/feedback/ProgressBar';

interface StepperProgressBarProps {
  index: number;
  stepsCount: number;
}

/** For the headers of steppers. */
export const StepperProgressBar = ({ index, stepsCount }: StepperProgressBarProps) => (
  <ProgressBar index={index} stepsCount={stepsCount} />
);
