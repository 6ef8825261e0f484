/*
 * Checks what a block does to both people: their conversations, playmates, messages and coming
 * visits. Queries run directly against the schema with a chosen viewer, without HTTP, and each
 * test opens a marketplace of its own.
 */
import { graphql } from 'graphql';
import { topics } from '../chat/events';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { schema } from '../schema';

const GUEST = '1';
const HOST = '2';

const open = () => {
  const marketplace = new Marketplace();
  const ask = async (viewerId: string, source: string) => {
    const viewer = find(marketplace.people, viewerId);
    const { data, errors } = await graphql({ schema, source, contextValue: { marketplace, viewer } });
    // The data becomes text, so that a test can search it for a piece of JSON. The refusal is
    // undefined when all went well.
    return { data: JSON.stringify(data), refusal: errors?.[0]?.message };
  };
  return { marketplace, ask };
};

test.each([
  [GUEST, HOST],
  [HOST, GUEST],
])('after a block by %s neither of the two meets the other', async (blocker, blocked) => {
  const { ask } = open();
  // Tells whether one sees the other among the conversations and among the playmates, and how a
  // message to the other is refused.
  const meets = async (one: string, other: string) => {
    const lists = await ask(
      one,
      `{
        me { unreadConversationCount channelsPagedV2 { collection { interlocutor { id } } } }
        playmates(limit: 60) { collection { owner { id } } }
      }`,
    );
    const message = await ask(one, `mutation { sendMessageV3(targetUserId: ${other}, body: "Hi") { id } }`);
    return [
      lists.data.includes(`"interlocutor":{"id":"${other}"}`),
      lists.data.includes(`"owner":{"id":"${other}"}`),
      message.refusal,
    ];
  };
  // Shows that they do meet before the block; otherwise the two false values afterwards would
  // prove nothing. It also sends a message, so the unread count is taken only after it.
  expect(await meets(blocker, blocked)).toEqual([true, true, undefined]);
  const unread = async () => (await ask(GUEST, '{ me { unreadConversationCount } }')).data;
  const before = await unread();
  await ask(blocker, `mutation { blockUser(id: ${blocked}) { id } }`);
  // Both sides get the same words, whoever blocked.
  const apart = [false, false, 'You can’t send messages to this user.'];
  expect(await meets(blocker, blocked)).toEqual(apart);
  expect(await meets(blocked, blocker)).toEqual(apart);
  // The messages after the block were refused, so the change in the guest's count comes from the
  // block.
  expect(await unread()).not.toBe(before);
});

test.each(['blockUser', 'unblockUser'])('both lists of conversations follow %s at once', async (change) => {
  const { marketplace, ask } = open();
  const publish = jest.spyOn(marketplace, 'publish');
  await ask(GUEST, `mutation { ${change}(id: ${HOST}) { id } }`);
  // The whole list of calls is compared, so a missing, additional or reordered message fails. The
  // viewer's topic comes first.
  expect(publish.mock.calls).toEqual([[topics.user(GUEST)], [topics.user(HOST)]]);
});

test('a host’s block cancels the guest’s coming visits and gives the money back', async () => {
  const { marketplace, ask } = open();
  const statusOf = (id: string) => find(marketplace.reservations, id).status;
  await ask(HOST, `mutation { blockUser(id: ${GUEST}) { id } }`);
  // At the host's spots one to come and one long over; the last one is at somebody else's.
  expect(['201', '221', '202'].map(statusOf)).toEqual(['cancelled_by_host', 'confirmed', 'confirmed']);
  const { payments } = find(marketplace.reservations, '201');
  // The first payment is compared with itself, so what counts is that exactly one entry follows
  // and that it is the same amount, negative.
  expect(payments).toEqual([payments[0], -payments[0]!]);
});
