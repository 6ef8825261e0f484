import { within } from '@/data/client/within';

const SOON = [0, 2000, 3000, 5000];
const LATER = 10_000;
const LOOK_LIMIT = 10_000;

/**
 * Looks for what a change has done whose answer got lost. The server may still be at work on it, so that there is
 * nothing counts only from the moment on that is given: until then, and while nobody answers, it looks again.
 */
export const lookUntilSure = async <Found>(look: () => Promise<Found | undefined>, sureAt: number) => {
  for (let looks = 0; ; looks += 1) {
    await new Promise((resolve) => setTimeout(resolve, SOON[looks] ?? LATER));
    const isSure = Date.now() >= sureAt;
    try {
      const found = await within(LOOK_LIMIT, look());
      if (found || isSure) return found;
    } catch {
      // Without an answer nobody knows.
    }
  }
};
