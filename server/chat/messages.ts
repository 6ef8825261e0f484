/*
 * Adds messages, marks them as read and records likes, and announces each change to both members
 * of the conversation. The topics for the lists of conversations are told only of new and newly
 * read messages; a like leaves them alone.
 */
import type { Records } from '../records';
import { areApart, type PersonRecord } from '../people/records';
import { find, RefusedError } from '../refusal';
import { isUnread, messagesOf, otherMember } from './channels';
import { publishMessage, publishUser } from './events';
import type { ChannelRecord, MessageRecord } from './records';

/** Adds a message and tells both members. */
export const send = (
  marketplace: Records,
  channel: ChannelRecord,
  sender: PersonRecord,
  content: Pick<MessageRecord, 'body' | 'type'> & Partial<MessageRecord>,
) => {
  const toId = otherMember(channel, sender.id);
  if (areApart(find(marketplace.people, toId), sender)) {
    throw new RefusedError('You can’t send messages to this user.');
  }
  // The content is spread last, so photoUrls or other fields given there replace the defaults.
  const message: MessageRecord = {
    id: marketplace.newId(),
    channelId: channel.id,
    fromId: sender.id,
    toId,
    createdAt: marketplace.now().toISOString(),
    readAt: null,
    likedBy: [],
    photoUrls: [],
    ...content,
  };
  // Stored before it is published, and at the end, because channelsOf takes the position for the
  // time.
  marketplace.messages.push(message);
  publishMessage(marketplace, channel, message);
  channel.memberIds.forEach((id) => publishUser(marketplace, id));
  return message;
};

/** Clients don't say what was read: whatever a member is shown is. */
export const markAsRead = (marketplace: Records, channel: ChannelRecord, readerId: string) => {
  const unread = messagesOf(marketplace, channel).filter((message) => isUnread(message, readerId));
  // Reading old messages again causes no events.
  if (!unread.length) return;
  for (const message of unread) {
    message.readAt = marketplace.now().toISOString();
    publishMessage(marketplace, channel, message);
  }
  // Only the reader's count of unread conversations changes.
  publishUser(marketplace, readerId);
};

export const like = (
  marketplace: Records,
  channel: ChannelRecord,
  message: MessageRecord,
  personId: string,
  liked: boolean,
) => {
  // Taking the person out first keeps an id from standing twice after a second like.
  const others = message.likedBy.filter((id) => id !== personId);
  message.likedBy = liked ? [...others, personId] : others;
  publishMessage(marketplace, channel, message);
  return message;
};
