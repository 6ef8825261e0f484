/*
 * Fills a marketplace with generated conversations and messages and reads it through the schema as
 * person 1. Each page starts from the last id of the page before, until one comes back empty.
 */
import { graphql } from 'graphql';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { schema } from '../schema';
import { addConversations, addMessages } from './plenty';

interface Lists {
  me: { channelsPagedV2: { metadata: { totalCount: number } } };
  messagesPaged: { collection: { id: string }[] };
}

test('thousands of messages are read page by page, and dozens of conversations listed', async () => {
  const marketplace = new Marketplace();
  // addConversations skips pairs that already have a conversation, so only addMessages adds to
  // this one.
  const before = marketplace.messages.filter(({ channelId }) => channelId === '1').length;
  addMessages(marketplace);
  addConversations(marketplace);
  const read = async (anchor?: string) => {
    const { data } = await graphql({
      schema,
      source: `query ($anchor: ID) {
        me { channelsPagedV2 { metadata { totalCount } } }
        messagesPaged(conversationSid: "CH1", anchorMessageId: $anchor, limit: 500) { collection { id } }
      }`,
      variableValues: { anchor },
      contextValue: { marketplace, viewer: find(marketplace.people, '1') },
    });
    const { me, messagesPaged } = data as unknown as Lists;
    // This number and the 2000 below are the defaults of the two helpers.
    expect(me.channelsPagedV2.metadata.totalCount).toBe(45);
    return messagesPaged.collection.map(({ id }) => id);
  };
  // A set counts each id once, so overlapping pages can't make up for messages left out.
  const seen = new Set<string>();
  for (let page = await read(); page.length; page = await read(page.at(-1)))
    page.forEach((id) => seen.add(id));
  expect(seen.size).toBe(before + 2000);
});
