import { requestError } from './errors';
import { type RefetchTarget, refetch } from './refetch';
import { CHANGE_LIMIT } from './transport/timeLimits';
import { LateAnswerError, within } from './within';

/** A broken connection often just falls silent. */
const PATIENCE = 10_000;

/** So long after its answer got lost, the server may still be at work on a change. */
const LATE_WORK = 60_000;

const SOON = [0, 2000, 3000, 5000];
const LATER = 10_000;

/** What tells of a change whose own answer doesn't. */
export interface Traces<Found> {
  /** What the change has made, as the server has it now; none when there is nothing. Fails when nobody can say. */
  look: () => Promise<Found | false | null | undefined>;
  /** Read again after a refusal and after a lost answer, as the change itself does it only after a success. */
  readAgain: readonly RefetchTarget[];
  /**
   * Who takes something away may be refused because it is gone: another device was faster, or this one sent the
   * request twice. Only then a refusal leaves a question: what was to be made may be there from before.
   */
  isRemoval?: boolean;
}

/** Whether the server said that it didn't make a change. A fault further down the answer comes after the change. */
export const isRefusal = (error: unknown) => {
  const { graphQLErrors, networkError } = requestError(error);
  const status = networkError?.statusCode ?? 0;
  return (status >= 400 && status < 500) || !!graphQLErrors?.some(({ path }) => !path || path.length < 2);
};

/** An empty text is none, and a list in another order the same one. */
const plain = (value: unknown): string =>
  Array.isArray(value)
    ? value.map(plain).sort().join()
    : JSON.stringify(value === '' ? null : (value ?? null));

/** Whether a record holds what a change has sent of it. */
export const isAsSent = <Sent extends object>(record: Partial<Record<keyof Sent, unknown>>, sent: Sent) =>
  Object.entries(sent).every(
    ([field, value]) => value === undefined || plain(record[field as keyof Sent]) === plain(value),
  );

/** Asks once, and not for long. */
export const lookOnce = <Found>(look: () => Promise<Found>) => within(10_000, look());

/** An empty answer says as little as a lost one. */
export const filled = async <Answer>(answer: Promise<Answer | null | undefined>) => {
  const content = await answer;
  if (!content) throw new Error('Something went wrong. Please try again.');
  return content;
};

/**
 * What a change has done: its answer tells or, when that got lost, one look. Fails as the change did when there is
 * nothing to find.
 */
export const answerOrFind = async <Answer, Found = Answer>(
  answer: Promise<Answer | null | undefined>,
  { look, readAgain, isRemoval }: Traces<Found>,
) => {
  try {
    return await filled(answer);
  } catch (error) {
    const isOpen = isRemoval || !isRefusal(error);
    const found = isOpen && (await lookOnce(look).catch(() => undefined));
    void refetch(readAgain);
    if (!found) throw error;
    return found;
  }
};

/**
 * Finds out what a change has done whose answer got lost then. As long as the server may still be at work, and as long
 * as nobody answers, it looks again.
 */
export const findUntilSure = async <Found>(
  { look, readAgain }: Traces<Found>,
  lostAt: number,
  isOver = () => false,
) => {
  for (let looks = 0; !isOver(); looks += 1) {
    await new Promise((resolve) => setTimeout(resolve, SOON[looks] ?? LATER));
    const isSure = Date.now() >= lostAt + LATE_WORK;
    try {
      const found = await lookOnce(look);
      if (found || isSure) {
        void refetch(readAgain);
        return found || undefined;
      }
    } catch {
      // Without an answer nobody knows.
    }
  }
  return undefined;
};

export interface MoneyTraces<Found> extends Traces<Found> {
  /** Nobody can say yet. */
  onUnclear: () => void;
  /** What a person reads when the change was lost on its way. */
  nothingDone: string;
}

/**
 * What a change has done that moves money or a visit: its answer tells, and while that is late or when it got lost,
 * looks until it is sure.
 */
export const answerUntilSure = async <Answer, Found = Answer>(
  answer: Promise<Answer | null | undefined>,
  { onUnclear, nothingDone, ...traces }: MoneyTraces<Found>,
) => {
  const sentAt = Date.now();
  const sent = filled(answer);
  let isOver = false;
  try {
    const outcome = await within(PATIENCE, sent).catch((error: unknown) => {
      if (isRefusal(error)) throw error;
      onUnclear();
      const lateAnswer = sent.catch((failure: unknown) =>
        isRefusal(failure) ? Promise.reject(failure as Error) : new Promise<never>(() => undefined),
      );
      const lostAt = error instanceof LateAnswerError ? sentAt + CHANGE_LIMIT : Date.now();
      return Promise.race([lateAnswer, findUntilSure(traces, lostAt, () => isOver)]);
    });
    if (!outcome) throw new Error(nothingDone);
    return outcome;
  } catch (error) {
    if (isRefusal(error)) void refetch(traces.readAgain);
    throw error;
  } finally {
    isOver = true;
  }
};
