/*
 * Runs a query, two mutations and two subscriptions as two different viewers and looks at the
 * first error of the first result. Each case has a marketplace of its own; the same operation must
 * pass for person 1 and be refused for person 3.
 */
import { parse } from 'graphql';
import { answersTo } from '../execute';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';

const QUERIES = {
  read: '{ messagesPaged(conversationSid: "CH1", limit: 5) { collection { body } } }',
  write: 'mutation { sendMessageV3(channelSid: "CH1", targetUserId: "2", body: "Hi") { id } }',
  like: 'mutation { likeMessageV2(id: "1", liked: true) { id } }',
  follow: 'subscription { conversationSubscription(conversationSid: "CH1") { id } }',
  'follow the list': 'subscription { userSubscription(userId: "1") { unreadConversationCount } }',
};

test.each(Object.entries(QUERIES))('only members can %s', async (_, query) => {
  const marketplace = new Marketplace();
  const outcome = async (viewerId: string) => {
    const answers = await answersTo(
      { document: parse(query) },
      { marketplace, viewer: find(marketplace.people, viewerId) },
    );
    const { value } = await answers.next();
    // A subscription would otherwise go on waiting for events after its first result.
    await answers.return();
    return value?.errors?.[0]?.message;
  };
  expect(await outcome('1')).toBeUndefined();
  expect(await outcome('3')).toMatch(/Conversation not found|your own/);
});
