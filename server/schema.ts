import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { GraphQLSchema } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { attachmentResolvers } from './attachments';
import { bookingResolvers } from './bookings/resolvers';
import { chatResolvers } from './chat/resolvers';
import { letTimePass } from './clock';
import type { Context } from './context';
import { dogResolvers } from './dogs/resolvers';
import { earningsResolvers } from './earnings/resolvers';
import { wrapFields } from './fields';
import { geocode } from './geocode';
import { membershipResolvers } from './memberships/resolvers';
import { letRequestFail } from './mishaps';
import { peopleResolvers } from './people/resolvers';
import { keepPrivate } from './privacy';
import { reviewResolvers } from './reviews/resolvers';
import { spotResolvers } from './spots/resolvers';
import { dateScalars } from './time';

export const schema: GraphQLSchema = createSchema<Context>({
  typeDefs: readFileSync(join(__dirname, '../schema.graphql'), 'utf8'),
  resolvers: [
    dateScalars,
    peopleResolvers,
    dogResolvers,
    membershipResolvers,
    spotResolvers,
    bookingResolvers,
    reviewResolvers,
    chatResolvers,
    earningsResolvers,
    { Query: { geocode } },
    attachmentResolvers,
  ],
});

/** Lists of the signed-in user are fields of a record that many requests ask for, so each has a name too. */
const PREFIXES = { Query: '', Mutation: '', Subscription: '', User: 'User.' };

/** Every operation can fail: under its own name, a user's list under a name such as "User.payouts". */
const letOperationsFail = () => {
  for (const [typeName, prefix] of Object.entries(PREFIXES)) {
    wrapFields(schema, typeName, (field, resolve) => {
      const name = prefix + field.name;
      letRequestFail(name);
      return (row, args, context, info) =>
        context.marketplace.mishaps.answer(name, () => resolve(row, args, context, info), context.hangUp);
    });
  }
};

// Each goes around what was there before.
keepPrivate(schema);
letTimePass(schema);
letOperationsFail();
