import type { GraphQLSchema } from 'graphql';
import type { ReservationRecord } from './bookings/records';
import { takesPart } from './bookings/states';
import type { Context } from './context';
import { wrapFields } from './fields';
import type { MembershipRecord } from './memberships/records';
import type { PersonRecord } from './people/records';

const fields = (names: string) => names.trim().split(/\s+/);

/** What others see of a person. */
const PROFILE = fields(`
  id firstname lastname lastInitial nameAndInitial avatar avatarAws createdAt about aboutHost
  city state stateShort emailVerified phoneNumberVerified stripeVerified testGroups hostMentor
  activeRoamcard memberships dogs spots mostVisitedSpots
  rating reviews reviewsCount ratingFromGuests reviewsFromGuests reviewsFromGuestsCount
`);

/** What a visit's invitation shows to whoever was sent it. */
const INVITATION = fields('id date length quantity status spot user guests');

/** Answers all but the open fields of a type only to those who may know them; others get nothing there. */
const restrict = <Row>(
  schema: GraphQLSchema,
  type: string,
  open: string[],
  mayKnow: (row: Row, context: Context) => boolean,
) => {
  wrapFields<Row>(schema, type, ({ name }, resolve) =>
    open.includes(name)
      ? resolve
      : (row, args, context, info) => (mayKnow(row, context) ? resolve(row, args, context, info) : null),
  );
};

/** Guards the records wherever an answer leads to them: a person's visits, cards and drafts are theirs alone. */
export const keepPrivate = (schema: GraphQLSchema) => {
  restrict<PersonRecord>(
    schema,
    'User',
    PROFILE,
    // The reply to a sign-in carries the session that it begins.
    (person, { viewer }) => person.id === viewer?.id || 'token' in person,
  );
  restrict<MembershipRecord>(
    schema,
    'Membership',
    fields('active roamcardType'),
    ({ userId }, { viewer }) => userId === viewer?.id,
  );
  restrict<ReservationRecord>(schema, 'Reservation', INVITATION, (reservation, context) =>
    takesPart(context, reservation),
  );
};
