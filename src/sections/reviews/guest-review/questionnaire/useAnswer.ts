import { useStepperContext } from '@/flows/stepper/stepperContext';
import { useCurrentStateWatch } from '@/flows/stepper/useCurrentStateWatch';
import type { ReviewState } from '../reviewState';

/** The live answer under that key, and a way to change it. A question that was hidden goes on where it was. */
export const useAnswer = <Key extends keyof ReviewState>(id: Key) => {
  const { write } = useStepperContext();
  const answer = useCurrentStateWatch<ReviewState>([id])[id];
  return [answer, (next: ReviewState[Key]) => write(id, next)] as const;
};
