/*
 * Creates, changes and deletes discount codes, with the `discounts` entry of READ_AGAIN named each
 * time so the spots' lists follow. Creating and changing are traced: `isSaved` looks through the
 * host's spots for a code that equals what was sent. They differ in how the cache catches up, as
 * creation waits for the lists while a change keeps the sent values at once.
 */
import { graphqlErrorString } from '@/data/client/errors';
import { isAsSent } from '@/data/client/lostAnswers';
import { useRefetchingMutation } from '@/data/client/refetch';
import { keepSent } from '@/data/client/updateField';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { DISCOUNT_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';
import { readHostSpots } from './hostSpots';

const CREATE_DISCOUNT = graphql(
  `
    mutation createDiscount(
      $spotIds: [ID!]!, $code: String!, $amount: Float!, $oneOff: Boolean, $onlyFirstTime: Boolean,
      $expiredAt: ISO8601Date
    ) {
      createDiscount(
        spotIds: $spotIds, code: $code, amount: $amount, oneOff: $oneOff, onlyFirstTime: $onlyFirstTime,
        expiredAt: $expiredAt
      ) { ...Discount }
    }
  `,
  [DISCOUNT_FRAGMENT],
);

const UPDATE_DISCOUNT = graphql(
  `
    mutation updateDiscount(
      $id: ID!, $spotIds: [ID], $code: String, $amount: Float!, $oneOff: Boolean,
      $onlyFirstTime: Boolean, $expiredAt: ISO8601Date
    ) {
      updateDiscount(
        id: $id, spotIds: $spotIds, code: $code, amount: $amount, oneOff: $oneOff,
        onlyFirstTime: $onlyFirstTime, expiredAt: $expiredAt
      ) { ...Discount }
    }
  `,
  [DISCOUNT_FRAGMENT],
);

const DELETE_DISCOUNT = graphql(`
  mutation deleteDiscount($id: ID!) {
    deleteDiscount(id: $id) { id }
  }
`);

/** The server keeps the day of an instant. */
const dayOf = ({ expiredAt }: { expiredAt?: string | null }) => expiredAt?.slice(0, 10);

/**
 * Serves both mutations. An update sends an id, so the stored code must have that id as well; a
 * creation has none and is recognised by its other values.
 */
const isSaved = async (sent: Partial<VariablesOf<typeof UPDATE_DISCOUNT>>) => {
  // Without `spotIds` the search covers all of the host's spots; with `['102']` only spot 102 is
  // searched.
  const spots = (await readHostSpots()).filter(({ id }) => sent.spotIds?.includes(id) ?? true);
  // Stored fields override the sent ones, so a sent variable that a stored code doesn't have, such
  // as `spotIds`, is compared with itself and can't cause a mismatch. Dates are cut to the day on
  // both sides: `2030-05-01T07:00:00.000Z` equals a stored `2030-05-01`.
  return spots
    .flatMap(({ discounts }) => discounts ?? [])
    .some((code) =>
      isAsSent({ ...sent, ...code, expiredAt: dayOf(code) }, { ...sent, expiredAt: dayOf(sent) }),
    );
};

/**
 * The answer is a discount on its own, in no spot's list. With `wait` the call resolves once the
 * lists have been read again, so a caller finds the new code there.
 */
export const useCreateDiscount = () => {
  const [createDiscount, { loading, error }] = useTracedMutation(
    CREATE_DISCOUNT,
    READ_AGAIN.discounts,
    isSaved,
    { wait: true },
  );
  return { createDiscount, loading, error: graphqlErrorString(error) };
};

export const useUpdateDiscount = () => {
  // `keepSent` puts the sent values into the cache, so a change to `oneOff` shows even if reading
  // the spot again fails.
  const [updateDiscount, { loading, error }] = useTracedMutation(
    UPDATE_DISCOUNT,
    READ_AGAIN.discounts,
    isSaved,
    { update: keepSent },
  );
  return { updateDiscount, loading, error: graphqlErrorString(error) };
};

/**
 * The answer is just an id and nothing is evicted here, so the code leaves a spot's list when that
 * list is read again.
 */
export const useDeleteDiscount = () => {
  const [deleteDiscount, { loading, error }] = useRefetchingMutation(DELETE_DISCOUNT, READ_AGAIN.discounts);
  return { deleteDiscount, loading, error: graphqlErrorString(error) };
};
