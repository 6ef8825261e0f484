import { useNoticed } from './useNoticed';

/** Nobody has read a question before, in milliseconds. */
const TO_READ = 1000;

/**
 * The answer to a question, which the second press of a double press doesn't give: where the button was that asks,
 * there may now be the one that answers.
 */
export const useAnswer = (present: boolean, answer: () => void) => {
  const isRead = useNoticed(present, TO_READ);
  return () => {
    if (isRead()) answer();
  };
};
