import type { SharedParams } from '@/app/routes/shared';
import type { CHAT_MEMBERS } from '@/data/operations/chat/chatChannels';
import type { ResultOf } from '@/data/schema/graphql';

export type ConversationParams = NonNullable<SharedParams['SingleChat']>;

type Members = ResultOf<typeof CHAT_MEMBERS>;
/** The other one of the two. */
export type Member = NonNullable<Members['user']>;
export type Me = NonNullable<Members['me']>;

/** Whether the viewer writes as a host; a push message says it in its type. */
export const isHostMode = ({ isHostMode: asHost, type }: ConversationParams = {}) =>
  asHost === true || type === 'hostMessages';
