import type { PersonRecord } from '../people/records';
import { find, RefusedError } from '../refusal';
import type { Context } from '../schema';
import { signedIn } from '../viewer';

const makeDefault = ({ cards }: PersonRecord, id: string) => {
  for (const card of cards) card.default = card.id === id;
};

/** The card that pays: the one named, else the default. Without one the client asks for a card. */
export const payingCard = ({ cards }: PersonRecord, id?: string | null) => {
  const card = cards.find((candidate) => (id ? candidate.id === id : candidate.default));
  if (!card) throw new RefusedError('Please add a payment card.', { extensions: { stripe: true } });
  return card;
};

export const cardResolvers = {
  Query: {
    setupIntent: (_: unknown, __: unknown, context: Context) => {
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
      if (!viewer.cards.some(({ id }) => id === pmId)) {
        // The payment service knows the card; here every card is the same.
        viewer.cards.push({
          id: pmId,
          brand: 'visa',
          last4: '4242',
          expMonth: 12,
          expYear: context.marketplace.now().getUTCFullYear() + 3,
          name: `${viewer.firstname} ${viewer.lastname}`,
          type: 'card',
          default: false,
        });
      }
      if (isDefault) makeDefault(viewer, pmId);
      return true;
    },
    deletePaymentMethod: (_: unknown, { pmId }: { pmId: string }, context: Context) => {
      const viewer = signedIn(context);
      find(viewer.cards, pmId, 'Card');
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
