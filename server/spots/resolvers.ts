/*
 * Gathers the GraphQL resolvers for spots into one map: queries, mutations, and the fields of
 * Spot, DiscountCode and User that need work. Most entries are functions imported from the
 * neighbouring modules; those written here read the marketplace from the context or change the
 * viewer's own record. Both the single-spot query and a person's list of spots hide a draft from
 * viewers other than its host.
 */
import { type Context, signedIn } from '../context';
import type { PersonRecord } from '../people/records';
import { find } from '../refusal';
import { updateSpotAlert } from './alerts';
import { amenityCatalogue } from './amenities';
import { createContact, removeContact } from './contacts';
import { createDiscount, deleteDiscount, updateDiscount } from './discounts';
import { addSpotToFavorites, favoriteSpots, guestRows, removeSpotFromFavorites } from './guestSpots';
import { shareListingsLink, shareSpotLink } from './links';
import type { DiscountRecord } from './records';
import { spotsPagedWithBox } from './search';
import { spotFields } from './spotFields';
import { turnOffSpot, updateSpot } from './updateSpot';

export const spotResolvers = {
  Query: {
    /** A draft is its host's alone. */
    spot: (_: unknown, { id }: { id: string }, { marketplace, viewer }: Context) =>
      find(
        marketplace.spots.filter(({ publishedAt, hostId }) => publishedAt || hostId === viewer?.id),
        id,
        'Spot',
      ),
    spotsPagedWithBox,
    favoriteSpots,
    shareSpotLink,
    shareListingsLink,
    amenities: () => amenityCatalogue,
  },

  Mutation: {
    addSpotToFavorites,
    removeSpotFromFavorites,
    updateSpot,
    updateSpotAlert,
    turnOffSpot,
    createContact,
    removeContact,
    createDiscount,
    updateDiscount,
    deleteDiscount,

    // No calendar service is contacted here. The code only becomes part of the returned id, so
    // that abc gives calendar-abc, and the viewer's own email is stored as the calendar's address.
    addGoogleCalendar: (_: unknown, { code }: { code: string }, context: Context) => {
      const viewer = signedIn(context);
      viewer.googleCalendarEmail = viewer.email;
      return { calendarId: `calendar-${code}`, email: viewer.email };
    },
    removeGoogleCalendar: (_: unknown, __: unknown, context: Context) => {
      signedIn(context).googleCalendarEmail = null;
      return true;
    },
  },

  Spot: spotFields,
  DiscountCode: {
    // The schema's value is the record's amount, in dollars.
    value: ({ amount }: DiscountRecord) => amount,
  },
  User: {
    ...guestRows,
    /** Others see no drafts. */
    spots: ({ id }: PersonRecord, _: unknown, { marketplace, viewer }: Context) =>
      marketplace.spots.filter(
        ({ hostId, publishedAt }) => hostId === id && (publishedAt || viewer?.id === id),
      ),
  },
};
