import { useState, useSyncExternalStore } from 'react';
import { answerUntilSure } from '@/data/client/lostAnswers';
import { READ_AGAIN } from '@/data/operations/readAgain';

/** The visits whose last change the server hasn't answered for yet. Its page may have gone. */
const changing = new Set<string>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Lets nobody change that visit again until the outcome is known. */
export const untilAnswered = async <Outcome>(visitId: string, outcome: Promise<Outcome>) => {
  changing.add(visitId);
  tell();
  try {
    return await outcome;
  } finally {
    changing.delete(visitId);
    tell();
  }
};

/** `answerUntilSure` for a page that changes a visit, and shows an `UnclearNotice` while `isUnclear`. */
export const useSureAnswer = () => {
  const [isUnclear, setIsUnclear] = useState(false);
  const sureAnswer = async <Answer>(
    answer: Promise<Answer | null | undefined>,
    look: () => Promise<boolean>,
    nothingDone: string,
  ) => {
    const onUnclear = () => setIsUnclear(true);
    try {
      await answerUntilSure(answer, { look, readAgain: READ_AGAIN.visitChange, onUnclear, nothingDone });
    } finally {
      setIsUnclear(false);
    }
  };
  return { sureAnswer, isUnclear };
};

export const useIsChanging = (visitId: string) =>
  useSyncExternalStore(subscribe, () => changing.has(visitId));

/** Whether a change that an earlier page has sent is still unanswered. */
export const useEarlierChange = (visitId: string) => {
  const isChanging = useIsChanging(visitId);
  const [isEarlier] = useState(isChanging);
  return isEarlier && isChanging;
};
