import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useState } from 'react';
import { answerUntilSure } from '@/data/client/lostAnswers';
import { READ_AGAIN } from '@/data/operations/readAgain';

/** The visits whose last change the server hasn't answered for yet. Its page may have gone. */
const changing = makeVar<readonly string[]>([]);

/** Lets nobody change that visit again until the outcome is known. */
export const untilAnswered = async <Outcome>(visitId: string, outcome: Promise<Outcome>) => {
  changing([...changing(), visitId]);
  try {
    return await outcome;
  } finally {
    changing(changing().filter((id) => id !== visitId));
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

export const useIsChanging = (visitId: string) => useReactiveVar(changing).includes(visitId);

/** Whether a change that an earlier page has sent is still unanswered. */
export const useEarlierChange = (visitId: string) => {
  const isChanging = useIsChanging(visitId);
  const [isEarlier] = useState(isChanging);
  return isEarlier && isChanging;
};
