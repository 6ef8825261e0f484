import type { LiveChat } from '@/data/operations/chat/chatLive';
import type { PAGED_CHATS_LIST } from '@/data/operations/chat/chatLists';
import type { ResultOf } from '@/data/schema/graphql';
import type { ChatReservation } from '../header/conversationOptions';

type Page = NonNullable<NonNullable<ResultOf<typeof PAGED_CHATS_LIST>['me']>['channelsPagedV2']>;
export type ChatChannel = Page['collection'][number];

type ChannelMessage = NonNullable<ChatChannel['lastMessage'] | LiveChat['lastMessage']>;

interface LastMessage {
  body: string | null;
  hasPhoto: boolean | null;
  author?: string;
  type?: 'media';
  dateCreated: string | null;
}

/** One row of the list: a conversation, and the next visit of the two. */
export interface ChatListEntry {
  sid: string;
  uniqueName?: string | null;
  spot_id?: string;
  chat_member_id: string;
  member?: { avatar: string | null; nameAndInitial: string | null } | null;
  lastMessage?: LastMessage;
  unreadMessagesCount: number;
  reservation?: ChatReservation;
}

const lastMessageOf = (message?: ChannelMessage | null): LastMessage | undefined =>
  message
    ? {
        body: message.body,
        hasPhoto: message.hasPhoto,
        author: message.from?.id,
        type: message.hasPhoto ? 'media' : undefined,
        dateCreated: message.createdAt,
      }
    : undefined;

const isSame = (one: string | undefined, other: string | undefined) => Number(one) === Number(other);

/** What I wrote last I have read. */
const unreadOf = ({ lastMessage, hasUnreadMessage }: ChatChannel | LiveChat, ownId: string) =>
  isSame(lastMessage?.from?.id, ownId) ? 0 : Number(!!hasUnreadMessage);

/** The rows of a page; a conversation without an id of its own can't be opened. */
export const entriesOf = (
  channels: readonly ChatChannel[],
  ownId: string,
  visitWith: (memberId: string) => ChatReservation | undefined,
): ChatListEntry[] =>
  channels.flatMap(({ sid, attributes, uniqueName, interlocutor, ...channel }) => {
    const ids = attributes?.users_ids ?? attributes?.users ?? [interlocutor?.id];
    const memberId = ids.find((id) => id && !isSame(id, ownId));
    if (!sid || !memberId) return [];
    return {
      sid,
      uniqueName,
      spot_id: attributes?.spots_ids?.[0],
      chat_member_id: String(memberId),
      member: interlocutor,
      lastMessage: lastMessageOf(channel.lastMessage),
      unreadMessagesCount: Number(!!channel.hasUnreadMessage),
      reservation: interlocutor ? visitWith(interlocutor.id) : undefined,
    };
  });

/** A conversation that isn't listed yet; who it is with was read for it. */
export const liveEntry = (
  { sid, attributes, interlocutor, ...channel }: LiveChat,
  ownId: string,
  member: ChatListEntry['member'],
  reservation: ChatReservation | undefined,
): ChatListEntry => ({
  sid: sid ?? '',
  uniqueName: attributes?.unique_name,
  spot_id: attributes?.spots_ids?.[0],
  chat_member_id: interlocutor?.id ?? '',
  member,
  lastMessage: lastMessageOf(channel.lastMessage),
  unreadMessagesCount: unreadOf({ sid, attributes, interlocutor, ...channel }, ownId),
  reservation,
});

const timeOf = (entry?: ChatListEntry) => Date.parse(entry?.lastMessage?.dateCreated ?? '');
const isOlder = (one: ChatListEntry | undefined, other: ChatListEntry) => timeOf(one) < timeOf(other);

type Rows = readonly ChatListEntry[];

const without = (rows: Rows, entries: Rows) => {
  const sids = new Set(entries.map(({ sid }) => sid));
  return rows.filter(({ sid }) => !sids.has(sid));
};

/** Further conversations follow those that are listed already. */
export const withNextPage = (rows: Rows, page: Rows): Rows => [...rows, ...without(page, rows)];

/**
 * The first page was read once more. When it has none of the conversations that are listed, it takes their place.
 * Those in which something happened while it was read stay on top.
 */
export const withFirstPage = (rows: Rows, page: Rows): Rows => {
  const others = without(rows, page);
  if (others.length === rows.length) return page;
  const newer = rows.filter((row) => isOlder(page.find(({ sid }) => sid === row.sid) ?? page[0], row));
  return [...newer, ...without(page, newer), ...without(others, newer)];
};

/** A conversation with news goes to the top, unless something newer stands there. */
export const withChanged = (rows: Rows, channel: LiveChat, ownId: string): Rows => {
  const row = rows.find(({ sid }) => sid === channel.sid);
  if (!row) return rows;
  const changed = {
    ...row,
    lastMessage: lastMessageOf(channel.lastMessage),
    unreadMessagesCount: unreadOf(channel, ownId),
  };
  // It was on its way while the list was read.
  if (isOlder(changed, row)) return rows;
  return isOlder(rows[0], changed)
    ? [changed, ...without(rows, [row])]
    : rows.map((other) => (other === row ? changed : other));
};

/** A new conversation comes first. Meanwhile it may have been listed, with something newer in it. */
export const withNew = (rows: Rows, entry: ChatListEntry): Rows => {
  const listed = rows.find(({ sid }) => sid === entry.sid);
  return listed && isOlder(entry, listed) ? rows : [entry, ...without(rows, [entry])];
};

export const withRead = (rows: Rows, sid: string): Rows =>
  rows.map((row) => (row.sid === sid ? { ...row, unreadMessagesCount: 0 } : row));
