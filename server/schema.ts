import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { GraphQLSchema } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { attachmentResolvers } from './attachments';
import { bookingResolvers } from './bookings/resolvers';
import { chatResolvers } from './chat/resolvers';
import { letTimePass } from './clock';
import { dogResolvers } from './dogs/resolvers';
import { earningsResolvers } from './earnings/resolvers';
import { geocode } from './geocode';
import type { Marketplace } from './marketplace';
import { membershipResolvers } from './memberships/resolvers';
import { letOperationsFail } from './mishaps';
import type { PersonRecord } from './people/records';
import { peopleResolvers } from './people/resolvers';
import { keepPrivate } from './privacy';
import { reviewResolvers } from './reviews/resolvers';
import { spotResolvers } from './spots/resolvers';
import { dateScalars } from './time';

/** What every resolver is given: the records, and who asks. */
export interface Context {
  marketplace: Marketplace;
  viewer: PersonRecord | undefined;
  /** Breaks the connection, so that the client gets no answer. */
  hangUp?: () => void;
}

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

// Each goes around what was there before.
keepPrivate(schema);
letTimePass(schema);
letOperationsFail(schema);
