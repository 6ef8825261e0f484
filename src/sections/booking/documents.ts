/*
 * Holds the GraphQL documents for booking and paying, and the hooks that run them. Queries whose
 * answer has to be current bypass the cache. The card mutations and reserve also pass on which
 * data to read again, while the price request and the intent use a plain mutation. Most hooks turn
 * an Apollo error into a text, so that screens can show it directly.
 */
import { useMutation } from '@apollo/client/react';
import { useCallback } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { useQuery } from '@/data/client/graphqlClient';
import { handled } from '@/data/client/handled';
import { useRefetchingMutation } from '@/data/client/refetch';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { type CurrentUser, tellsUser } from '@/data/operations/people/currentUser';
import { useQueryOnDemand } from '@/data/operations/queryOnDemand';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { RESERVATION_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

/**
 * Every variable except the spot is optional, so the same document can ask with or without a
 * chosen day, time or length.
 */
export const QUERY_AVAILABLE_TIMES = graphql(`
  query availableTimes(
    $spotId: ID!, $date: String, $time: Float, $length: Float, $reservationId: ID, $checkout: Boolean,
    $period: Recurrent
  ) {
    availableTimes(
      spotId: $spotId, date: $date, time: $time, length: $length, reservationId: $reservationId,
      checkout: $checkout, period: $period
    ) {
      spotId startDate startTime unavailableDates times lengths length timesAll quantities
    }
  }
`);

/**
 * A refused code is not a failed request: the answer arrives with its error field filled, and
 * usePromoCode shows that text to the guest.
 */
export const DISCOUNT_QUERY = graphql(`
  query getDiscount($spotId: ID!, $discountCode: String!) {
    discount(spotId: $spotId, discountCode: $discountCode) { id code amount value error }
  }
`);

export const QUERY_SETUP_INTENT = graphql(`
  query setupIntent {
    setupIntent
  }
`);

/**
 * The note, the code and the extra ids are what useCheckout starts from when the guest comes back.
 * Without extraIds in this selection no extra would be restored.
 */
export const QUERY_GET_INTENT = graphql(`
  query intent($spotId: ID!) {
    intent(spotId: $spotId) { id date time length quantity note discountCode spotId extraIds }
  }
`);

export const EDIT_PAYMENT_METHOD_MUTATION = graphql(`
  mutation createPaymentMethod($pmId: String!, $prevPmId: String, $default: Boolean) {
    createPaymentMethod(pmId: $pmId, prevPmId: $prevPmId, default: $default)
  }
`);

export const REMOVE_PAYMENT_METHOD_MUTATION = graphql(`
  mutation deletePaymentMethod($pmId: String!) {
    deletePaymentMethod(pmId: $pmId)
  }
`);

/**
 * The checkout's booking object is passed as the variables as it is, so its keys have to match the
 * names here. The spread BaseReservation is resolved from the fragment listed in the second
 * argument; the two belong together.
 */
export const RESERVE_MUTATION = graphql(
  `
    mutation reserve(
      $spotId: ID!, $pmId: String, $date: String, $time: Float, $length: Float, $quantity: Int,
      $note: String, $discountCode: String, $createdFrom: CreatedFrom,
      $createdPlatform: CreatedPlatform, $extraIds: [ID], $appData: JSON
    ) {
      reserve(
        spotId: $spotId, pmId: $pmId, date: $date, time: $time, length: $length, quantity: $quantity,
        note: $note, discountCode: $discountCode, createdFrom: $createdFrom,
        createdPlatform: $createdPlatform, extraIds: $extraIds, appData: $appData
      ) {
        ...BaseReservation
      }
    }
  `,
  [RESERVATION_FRAGMENT],
);

/**
 * Takes nearly the same visit as reserve but answers with amounts. Their names are those that
 * creditsOf, costsMore and priceSummary read, so a field renamed here has to be renamed there.
 */
export const TRY_RESERVE_MUTATION = graphql(`
  mutation tryReserve(
    $id: ID, $spotId: ID!, $date: String, $time: Float, $length: Float, $quantity: Int, $note: String,
    $discountCode: String, $createdFrom: CreatedFrom, $extraIds: [ID], $existedExtraIds: [ID],
    $newExtraIds: [ID]
  ) {
    tryReserve(
      id: $id, spotId: $spotId, date: $date, time: $time, length: $length, quantity: $quantity,
      note: $note, discountCode: $discountCode, createdFrom: $createdFrom, extraIds: $extraIds,
      existedExtraIds: $existedExtraIds, newExtraIds: $newExtraIds
    ) {
      totalDue creditsDue discountDue membershipCreditsDue roamcardCreditsDue roamcardServiceDiscount
      roamcardHostDiscount price
    }
  }
`);

/**
 * Takes the typed promo code and the device's session id along with the visit.
 */
export const UPDATE_INTENT_MUTATION = graphql(`
  mutation updateIntent(
    $sessionUuid: String, $spotId: ID!, $date: String, $time: Float, $length: Float, $quantity: Int,
    $discountCode: String, $note: String, $extraIds: [ID], $createdFrom: CreatedFrom
  ) {
    updateIntent(
      sessionUuid: $sessionUuid, spotId: $spotId, date: $date, time: $time, length: $length,
      quantity: $quantity, discountCode: $discountCode, note: $note, extraIds: $extraIds,
      createdFrom: $createdFrom
    ) {
      id date time length quantity note discountCode spotId createdFrom
    }
  }
`);

export const UPDATE_METHOD_MUTATION = graphql(`
  mutation updatePaymentMethod($id: ID!, $default: Boolean!) {
    updatePaymentMethod(id: $id, default: $default) { id }
  }
`);

export const CREATE_PAYMENT_INTENT = graphql(`
  mutation createPaymentIntent($reservationId: ID, $amount: Float) {
    createPaymentIntent(reservationId: $reservationId, amount: $amount)
  }
`);

/**
 * What a spot has free on a day, always as the server knows it now. `quantity` isn't sent: the times don't
 * depend on the number of dogs, but are asked for again when it changes.
 */
export const useAvailableTime = (
  variables: VariablesOf<typeof QUERY_AVAILABLE_TIMES> & { quantity?: number },
  skip: boolean,
) => {
  // With no-cache the answer is neither read from the cache nor written to it. The notify option
  // makes loading turn true again during a refetch, not just at the first request.
  const { data, loading, error, refetch } = useQuery(QUERY_AVAILABLE_TIMES, {
    variables,
    skip,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  return { availableTimes: data?.availableTimes, loading, error, refetch };
};

export const useGetDiscount = (spotId: string) => {
  const [run, { data, loading }] = useQueryOnDemand(DISCOUNT_QUERY);
  // Keeps its identity while run and spotId stay the same. The effect in usePromoCode depends on
  // it, and a new function at each render would make that effect ask for the discount again and
  // again.
  const getDiscount = useCallback(
    (discountCode: string) => handled(run({ variables: { spotId, discountCode } })),
    [run, spotId],
  );
  return { getDiscount, discount: data?.discount, loading };
};

/**
 * The intent without its null, for callers that have already checked that there is one.
 */
export type SavedIntent = NonNullable<ResultOf<typeof QUERY_GET_INTENT>['intent']>;

export const useGetIntent = (spotId: string) => {
  const { data, loading } = useQuery(QUERY_GET_INTENT, { variables: { spotId }, fetchPolicy: 'no-cache' });
  // Null, the answer when nothing is saved, becomes undefined, so callers have one empty value to
  // deal with.
  return { savedIntent: data?.intent ?? undefined, loading };
};

export const useGetSetupIntent = () => {
  // Asked for anew at each mount rather than taken from the cache.
  const { data, loading, error } = useQuery(QUERY_SETUP_INTENT, { fetchPolicy: 'no-cache' });
  return { secret: data?.setupIntent, loading, error };
};

/**
 * Undefined both when the user has no list of cards and when the list lacks that id, so the checks
 * below need no case of their own for either.
 */
const cardOf = ({ cards }: CurrentUser, cardId: string) => cards?.find(({ id }) => id === cardId);
const isSaved = tellsUser<{ pmId: string }>((user, { pmId }) => !!cardOf(user, pmId)?.default);
/**
 * These checks get the user and the variables of the mutation, and tell from the cards whether the
 * change shows. With cards a and b, removing b counts as done once the list holds only a.
 */
const isRemoved = tellsUser<{ pmId: string }>((user, { pmId }) => !cardOf(user, pmId));
/**
 * Being in the list isn't enough here: the card has to carry the default flag. With a as the
 * default, the check for b is false until the flag has moved.
 */
const isDefault = tellsUser<{ id: string }>((user, { id }) => !!cardOf(user, id)?.default);

export const useEditPayment = () => {
  const [editPayment, { loading, error }] = useTracedMutation(
    EDIT_PAYMENT_METHOD_MUTATION,
    READ_AGAIN.cards,
    isSaved,
    {
      wait: true,
    },
  );
  return { editPayment, loading, error: graphqlErrorString(error) };
};

export const useRemovePayment = () => {
  // Unlike the other two card mutations this one is marked as a removal, and its check waits for a
  // card to be absent.
  const [removePayment, { loading, error }] = useTracedMutation(
    REMOVE_PAYMENT_METHOD_MUTATION,
    READ_AGAIN.cards,
    isRemoved,
    {
      wait: true,
      isRemoval: true,
    },
  );
  return { removePayment, loading, error: graphqlErrorString(error) };
};

export const useUpdatedPaymentMethod = () => {
  const [updatedPaymentMethod, { loading, error }] = useTracedMutation(
    UPDATE_METHOD_MUTATION,
    READ_AGAIN.cards,
    isDefault,
    {
      wait: true,
    },
  );
  return { updatedPaymentMethod, loading, error: graphqlErrorString(error) };
};

export const useReserve = () => {
  // READ_AGAIN.booking names what is read again for a booking, so lists that show visits don't
  // stay as they were.
  const [reserve, { loading, error }] = useRefetchingMutation(RESERVE_MUTATION, READ_AGAIN.booking);
  return { reserve, loading, error: graphqlErrorString(error) };
};

export const useTryReserve = () => {
  // Passes on nothing to read again, unlike useReserve, so asking for a price sets off no other
  // requests from here.
  const [tryReserve, { loading, error }] = useMutation(TRY_RESERVE_MUTATION);
  return { tryReserve, loading, error: graphqlErrorString(error) };
};

export const useUpdateIntent = () => {
  // Gives no error back. A caller has to deal with the rejected promise itself, as saveIntent does
  // by wrapping the call in handled.
  const [updateIntent, { loading, data }] = useMutation(UPDATE_INTENT_MUTATION);
  return { updateIntent, loading, data: data?.updateIntent };
};
