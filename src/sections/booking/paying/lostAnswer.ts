import { within } from '@/data/client/within';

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
