import type { MESSAGE_QUERY } from '@/data/operations/chat/chatMessages';
import type { ResultOf } from '@/data/schema/graphql';

export type ChatMessage = NonNullable<ResultOf<typeof MESSAGE_QUERY>['messagesPaged']>['collection'][number];

/** The messages of a conversation that are loaded, newest first and without a gap but for `doubt`. */
export interface Thread {
  messages: readonly ChatMessage[];
  /** There are no older ones. */
  isWhole: boolean;
  /**
   * No live updates came for a while: newer ones than this one may be missing. What the live updates begin with tells
   * whether they are, unless the updates had been interrupted: then older ones may have changed too.
   */
  doubt?: { after: ChatMessage | undefined; wasInterrupted: boolean };
}

const timeOf = ({ createdAt }: ChatMessage) => (createdAt ? Date.parse(createdAt) : Infinity);

/** The server tells the time in seconds, and counts its ids up. */
export const newestFirst = (one: ChatMessage, other: ChatMessage) =>
  timeOf(other) - timeOf(one) || Number(other.id) - Number(one.id) || 0;

/** Both lists as one. A message that is in both counts as it is in the first. */
const joined = (fresh: readonly ChatMessage[], known: readonly ChatMessage[]) => {
  const ids = new Set(fresh.map(({ id }) => id));
  return [...fresh, ...known.filter(({ id }) => !ids.has(id))].sort(newestFirst);
};

/** The newest page was read. When it doesn't reach down to what is known, it takes the place of that. */
export const withNewestPage = (
  thread: Thread | undefined,
  page: readonly ChatMessage[],
  isLive: boolean,
): Thread => {
  const { messages = [], isWhole = false, doubt } = thread ?? {};
  const after = doubt ? doubt.after : messages[0];
  const ids = new Set(page.map(({ id }) => id));
  const reachesDown = messages.some(
    (message) => after && newestFirst(after, message) <= 0 && ids.has(message.id),
  );
  const last = page.at(-1);
  const kept = reachesDown ? messages : messages.filter((message) => !last || newestFirst(message, last) < 0);
  const all = joined(page, kept);
  return {
    messages: all,
    isWhole: reachesDown ? isWhole : !page.length,
    doubt: isLive ? undefined : { after: all[0], wasInterrupted: doubt?.wasInterrupted ?? false },
  };
};

/** The page before `anchor` was read; none is left before an empty one. */
export const withOlderPage = (thread: Thread, anchor: ChatMessage, page: readonly ChatMessage[]): Thread => {
  // Another page has taken the place of all since.
  if (thread.messages.at(-1)?.id !== anchor.id) return thread;
  return page.length ? { ...thread, messages: joined(thread.messages, page) } : { ...thread, isWhole: true };
};

/** A new or changed message takes its place, unless that is among those that aren't loaded yet. */
export const withMessage = (thread: Thread, message: ChatMessage): Thread => {
  const { messages, doubt } = thread;
  const oldest = messages.at(-1);
  const isLoaded = !oldest || newestFirst(message, oldest) <= 0;
  const isNothingMissed = doubt?.after?.id === message.id && !doubt.wasInterrupted;
  return {
    ...thread,
    messages: isLoaded ? joined([message], messages) : messages,
    doubt: isNothingMissed ? undefined : doubt,
  };
};

/** The live updates have ended for now. */
export const interrupted = (thread: Thread): Thread => ({
  ...thread,
  doubt: { after: thread.doubt ? thread.doubt.after : thread.messages[0], wasInterrupted: true },
});
