import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { type ChatMessage, newestFirst } from './thread';

/** A message that was written here and of which the server hasn't said that it has it. */
export interface PendingMessage {
  key: string;
  message: string;
  photo?: PickedPhoto;
  type: 'media' | 'text';
  status: 'sending' | 'failed';
  startedAt: Date;
  /** The newest message when it was first sent, `null` when there was none; missing until then. */
  after?: ChatMessage | null;
  /** Newer messages of the same words that are known to be others. */
  others: readonly string[];
}

/** Whether the message may be what became of the record, of which no answer came. */
const fits = ({ message, photo, after, others }: PendingMessage, candidate: ChatMessage) =>
  after !== undefined &&
  (after === null || newestFirst(candidate, after) < 0) &&
  !others.includes(candidate.id) &&
  (candidate.body ?? '').trim() === message.trim() &&
  !!candidate.hasPhoto === !!photo;

/** One message settles one record. Of the same words that were sent twice, those on their way come first. */
const settledBy = (
  pending: readonly PendingMessage[],
  messages: readonly ChatMessage[],
  ownId: string,
): Map<PendingMessage, string> => {
  const found = new Map<PendingMessage, string>();
  if (!pending.length) return found;
  const free = new Set(messages.filter(({ from }) => from?.id === ownId).reverse());
  const isFailed = ({ status }: PendingMessage) => Number(status === 'failed');
  for (const record of [...pending].sort((one, other) => isFailed(one) - isFailed(other))) {
    const match = [...free].find((message) => fits(record, message));
    if (!match) continue;
    free.delete(match);
    found.set(record, match.id);
  }
  return found;
};

/** The records that show: not those whose message is there already. */
export const shownPending = (...args: Parameters<typeof settledBy>) => {
  const settled = settledBy(...args);
  return args[0].filter((record) => !settled.has(record));
};

/** The server has the record's message. */
export const withoutSent = (pending: readonly PendingMessage[], key: string, messageId: string) =>
  pending
    .filter((record) => record.key !== key)
    .map((record) => ({ ...record, others: [...record.others, messageId] }));

/** Without the failed records whose message arrived all the same. The same list when there are none. */
export const withoutSettled = (...args: Parameters<typeof settledBy>) =>
  [...settledBy(...args)]
    .filter(([{ status }]) => status === 'failed')
    .reduce((pending, [{ key }, messageId]) => withoutSent(pending, key, messageId), args[0]);
