/*
 * Keeps each person's payment cards and picks the one that pays. The resolvers save, delete and
 * change the viewer's cards, and payingCard reads the same list when a booking or a change has to
 * be charged. A card can fail at two moments: one test method is refused when it is saved, another
 * is saved and declines when it should pay.
 */
import { type Context, signedIn } from '../context';
import type { CardRecord, PersonRecord } from '../people/records';
import { find, RefusedError } from '../refusal';

/**
 * Goes through all the cards, so that choosing one takes the mark from the one before.
 */
const makeDefault = ({ cards }: PersonRecord, id: string) => {
  for (const card of cards) card.default = card.id === id;
};

const DECLINED = 'Your card was declined.';

const VISA = { brand: 'visa', last4: '4242' };

/** The cards behind the payment service's public test methods; any other method is a plain card. */
const TEST_CARDS: Record<string, Pick<CardRecord, 'brand' | 'last4' | 'declines'>> = {
  pm_card_mastercard: { brand: 'mastercard', last4: '4444' },
  pm_card_amex: { brand: 'amex', last4: '0005' },
  pm_card_chargeCustomerFail: { brand: 'visa', last4: '0341', declines: true },
};

/** Can't even be saved. */
const REFUSED_CARD = 'pm_card_visa_chargeDeclined';

/** The card that pays: the one named, else the default. Without one the client asks for a card. */
export const payingCard = ({ cards }: PersonRecord, id?: string | null) => {
  // A named card that isn't found is refused; the default doesn't step in for it.
  const card = cards.find((candidate) => (id ? candidate.id === id : candidate.default));
  if (!card) throw new RefusedError('Please add a payment card.', { extensions: { stripe: true } });
  if (card.declines) throw new RefusedError(DECLINED, { extensions: { stripe: true } });
  return card;
};

export const cardResolvers = {
  Query: {
    setupIntent: (_: unknown, __: unknown, context: Context) => {
      // Called only for its check that someone is signed in.
      signedIn(context);
      return `seti_${context.marketplace.newId()}_secret`;
    },
  },
  Mutation: {
    createPaymentMethod: (
      _: unknown,
      { pmId, default: isDefault }: { pmId: string; default?: boolean | null },
      context: Context,
    ) => {
      const viewer = signedIn(context);
      // Saving the same method twice keeps one card, but the second call can still make it the
      // default.
      if (!viewer.cards.some(({ id }) => id === pmId)) {
        // Thrown before the card is added, so a refused one leaves no trace.
        if (pmId === REFUSED_CARD) throw new RefusedError(DECLINED, { extensions: { stripe: true } });
        viewer.cards.push({
          id: pmId,
          ...(TEST_CARDS[pmId] ?? VISA),
          expMonth: 12,
          expYear: context.marketplace.now().getUTCFullYear() + 3,
          name: `${viewer.firstname} ${viewer.lastname}`,
          type: 'card',
          default: false,
        });
      }
      // Runs after the card is in the list, as makeDefault marks only cards it finds there.
      if (isDefault) makeDefault(viewer, pmId);
      return true;
    },
    deletePaymentMethod: (_: unknown, { pmId }: { pmId: string }, context: Context) => {
      const viewer = signedIn(context);
      find(viewer.cards, pmId, 'Card');
      // When the default goes, no other card takes its place: payingCard then asks for a card
      // until one is named or made the default.
      viewer.cards = viewer.cards.filter(({ id }) => id !== pmId);
      return true;
    },
    updatePaymentMethod: (
      _: unknown,
      { id, default: isDefault }: { id: string; default: boolean },
      context: Context,
    ) => {
      const viewer = signedIn(context);
      const card = find(viewer.cards, id, 'Card');
      if (isDefault) makeDefault(viewer, id);
      else card.default = false;
      return card;
    },
    createPaymentIntent: (_: unknown, __: unknown, context: Context) => {
      signedIn(context);
      return `pi_${context.marketplace.newId()}_secret`;
    },
  },
};
