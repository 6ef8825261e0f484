import { dayjs } from '@/data/rules/dayjs';
import type { ChatMessage } from '../conversation/thread';

type Message = Pick<ChatMessage, 'createdAt' | 'from' | 'likedBy'>;

const isSame = (unit: 'minute' | 'day', one: Message, other: Message | undefined) =>
  !!other?.createdAt && dayjs(one.createdAt).isSame(other.createdAt, unit);

/** How a message stands in the list; `previous` is the next older one, which is shown above it. */
export const messageLook = (
  message: Message,
  previous: Message | undefined,
  memberId: string,
  ownId: string,
) => {
  const isFromMember = message.from?.id === memberId;
  return {
    isFromMember,
    /** Written right after the one before: it needs no time and no face. */
    isGrouped: message.from?.id === previous?.from?.id && isSame('minute', message, previous),
    isFirstOfDay: !isSame('day', message, previous),
    /** By the one who received it. */
    isLiked: !!message.likedBy?.includes(isFromMember ? ownId : memberId),
  };
};

const LONG = 303;
const SHORT = 186;

/** The room for a photo, by its own size. */
export const photoSize = ({ width, height }: { width: number; height: number }) =>
  height >= width ? { width: SHORT, height: LONG } : { width: LONG, height: SHORT };

/** Of a photo that is still to load, or that can't be loaded. */
export const UNKNOWN_SIZE = { width: LONG, height: SHORT };
