import { RefusedError } from './refusal';

type Work = () => unknown;
type HangUp = () => void;

const LATE = 3000;

const MISHAPS = {
  /** In a row of several: this one goes well. */
  none: (work: Work) => work(),
  /** Refused, and nothing is done. */
  failure: () => {
    throw new RefusedError('Something went wrong. Please try again.');
  },
  /** Done, but the connection breaks before the answer. */
  'lost answer': async (work: Work, hangUp: HangUp) => {
    await work();
    hangUp();
  },
  /** Done, and sent anew by a device that heard nothing: the second request is answered. */
  'sent twice': async (work: Work) => {
    await work();
    return work();
  },
  /** Done at once, answered after some seconds. */
  'late answer': async (work: Work) => {
    const answer = await work();
    // Nobody may be left to wait for it.
    await new Promise((resolve) => setTimeout(resolve, LATE).unref());
    return answer;
  },
  /** Done, and then silence. */
  'no answer': async (work: Work) => {
    await work();
    return new Promise(() => undefined);
  },
};

/** One of these, or a function that says itself when the work is done, when it is answered, and whether at all. */
export type Mishap = keyof typeof MISHAPS | ((work: Work, hangUp: HangUp) => unknown);

const requests = new Set<string>();

/** Makes a request known, so that something can go wrong with it. */
export const letRequestFail = (name: string) => requests.add(name);

/** What goes wrong in one marketplace, for tests and journeys to arrange. */
export class Mishaps {
  private readonly next = new Map<string, Mishap[]>();
  private readonly lasting = new Map<string, Mishap>();

  /** Happens to the next requests of that name, one after the other. */
  set(name: string, ...mishaps: Mishap[]) {
    this.check(name);
    this.next.set(name, mishaps);
  }

  /** Happens to every request of that name until the returned function is called. */
  keep(name: string, mishap: Mishap) {
    this.check(name);
    this.lasting.set(name, mishap);
    return () => void this.lasting.delete(name);
  }

  private check(name: string) {
    if (!requests.has(name)) throw new Error(`The server has no request named "${name}".`);
  }

  /** Does a request's work, unless something else was arranged. */
  answer<Answer>(name: string, work: () => Answer, hangUp: HangUp = () => undefined) {
    const mishap = this.next.get(name)?.shift() ?? this.lasting.get(name) ?? 'none';
    return (typeof mishap === 'function' ? mishap : MISHAPS[mishap])(work, hangUp) as Answer;
  }
}
