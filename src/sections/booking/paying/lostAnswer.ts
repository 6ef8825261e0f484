import { LateAnswerError, within } from '@/data/client/within';
import { isRefusal } from './refusals';

/** So long the client waits for an answer. */
export const ANSWER_LIMIT = 60_000;

/** A broken connection often just falls silent. */
const PATIENCE = 10_000;

/** So long after its answer got lost, the server may still be at work on a change. */
export const LATE_WORK = 60_000;

const SOON = [0, 2000, 3000, 5000];
const LATER = 10_000;

/** Asks once, and not for long. */
export const lookOnce = <Found>(look: () => Promise<Found>) => within(10_000, look());

interface Search {
  /** From when on it counts that there is nothing to find, in milliseconds since 1970. */
  sureAt?: number;
  /** Ends the search. */
  isOver?: () => boolean;
}

/**
 * Finds out what a change has done whose answer got lost. As long as the server may still be at work, and as long as
 * nobody answers, it looks again.
 */
export const lookUntilSure = async <Found>(
  look: () => Promise<Found | undefined>,
  { sureAt = Date.now() + LATE_WORK, isOver = () => false }: Search = {},
) => {
  for (let looks = 0; !isOver(); looks += 1) {
    await new Promise((resolve) => setTimeout(resolve, SOON[looks] ?? LATER));
    const isSure = Date.now() >= sureAt;
    try {
      const found = await lookOnce(look);
      if (found || isSure) return found;
    } catch {
      // Without an answer nobody knows.
    }
  }
  return undefined;
};

/**
 * What a change that moves money has done: its answer tells, and `look` while that is late or when it got lost. None
 * when nothing was done; a refusal fails. `onUnclear` learns that nobody can say yet.
 */
export const answerOrFind = async <Found>(
  answer: Promise<Found>,
  look: () => Promise<Found | undefined>,
  onUnclear: () => void,
) => {
  const sentAt = Date.now();
  let isOver = false;
  try {
    return await within(PATIENCE, answer);
  } catch (error) {
    if (isRefusal(error)) throw error;
    onUnclear();
    const lostAt = error instanceof LateAnswerError ? sentAt + ANSWER_LIMIT : Date.now();
    const lateAnswer = answer.catch((failure: unknown) =>
      isRefusal(failure) ? Promise.reject(failure as Error) : new Promise<never>(() => undefined),
    );
    return await Promise.race([
      lateAnswer,
      lookUntilSure(look, { sureAt: lostAt + LATE_WORK, isOver: () => isOver }),
    ]);
  } finally {
    isOver = true;
  }
};
