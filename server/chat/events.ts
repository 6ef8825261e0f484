import type { Records } from '../records';
import { otherMember } from './channels';
import type { ChannelRecord, MessageRecord } from './records';

export const END = Symbol('end');

/** Each member follows topics of their own, so that nobody hears of others' conversations. */
export const topics = {
  user: (personId: string) => `user ${personId}`,
  messages: (sid: string, personId: string) => `messages ${sid} ${personId}`,
  typingStart: (sid: string, personId: string) => `typing start ${sid} ${personId}`,
  typingEnd: (sid: string, personId: string) => `typing end ${sid} ${personId}`,
};

/** Something changed in the person's list of conversations or in the count of unread ones. */
export const publishUser = (marketplace: Records, personId: string) =>
  marketplace.publish(topics.user(personId));

/** A new or changed message. */
export const publishMessage = (
  marketplace: Records,
  { sid, memberIds }: ChannelRecord,
  message: MessageRecord,
) => memberIds.forEach((id) => marketplace.publish(topics.messages(sid, id), message));

export const publishTyping = (
  marketplace: Records,
  channel: ChannelRecord,
  userId: string,
  typing: boolean,
) => {
  const topic = typing ? topics.typingStart : topics.typingEnd;
  const { sid } = channel;
  marketplace.publish(topic(sid, otherMember(channel, userId)), { conversationSid: sid, userId, typing });
};

/** Who has gone can't say so any more. */
export const endTyping = (marketplace: Records, userId: string) => {
  for (const channel of marketplace.channels) {
    if (channel.memberIds.includes(userId)) publishTyping(marketplace, channel, userId, false);
  }
};

/** Ends the conversation's live updates for that member. */
export const endMessages = (marketplace: Records, { sid }: ChannelRecord, personId: string) =>
  marketplace.publish(topics.messages(sid, personId), END);
