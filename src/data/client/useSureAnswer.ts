/*
 * Holds the doubt about a payment as component state: the flag goes up when `answerUntilSure`
 * reports it and comes down when the search ends.
 */
import { useState } from 'react';
import { answerUntilSure, type MoneyTraces } from './lostAnswers';

/** `answerUntilSure` for a page, which shows an `UnclearNotice` while `isUnclear`. */
export const useSureAnswer = () => {
  const [isUnclear, setIsUnclear] = useState(false);
  const sureAnswer = async <Answer, Found = Answer>(
    answer: Promise<Answer | null | undefined>,
    traces: Omit<MoneyTraces<Found>, 'onUnclear'>,
  ) => {
    try {
      // Without `await`, `finally` would run at once and lower the flag while the search still
      // goes on.
      return await answerUntilSure(answer, { ...traces, onUnclear: () => setIsUnclear(true) });
    } finally {
      setIsUnclear(false);
    }
  };
  return { sureAnswer, isUnclear };
};
