/*
 * Reads the user's memberships and starts, changes and cancels them. The list comes from a single
 * query, in which `useGetMembership` looks up one entry. Starting, changing and cancelling also
 * have other queries read again, since the user and a spot's terms depend on them. The two
 * remaining mutations only tell the server something. Errors are passed on as they are, not turned
 * into strings.
 */
import { useMutation } from '@apollo/client/react';
import { useQuery } from '@/data/client/graphqlClient';
import { useRefetchingMutation } from '@/data/client/refetch';
import { MEMBERSHIP_FRAGMENT } from '@/data/schema/fragments';
import { type FragmentOf, graphql } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';

/**
 * Selects the same fragment as the change and the cancellation, so their answers fill all the
 * fields that the list shows.
 */
export const GET_MEMBERSHIPS = graphql(
  `
    query getMemberships {
      me {
        id
        memberships { ...Membership }
      }
    }
  `,
  [MEMBERSHIP_FRAGMENT],
);

/**
 * Every variable is optional to the schema, yet the server may still refuse a call, for instance
 * one without a plan. The answer has no id, so the cache cannot add the new membership to the list
 * by itself.
 */
const START_MEMBERSHIP_V2 = graphql(`
  mutation startMembershipV2(
    $createdFrom: CreatedFromMembership, $createdPlatform: CreatedPlatform,
    $roamcardType: MembershipRoamcard, $roamcard: Boolean, $trial: Boolean,
    $period: SubscriptionPeriod, $sendTrialReminder: Boolean
  ) {
    startMembershipV2(
      createdFrom: $createdFrom, roamcardType: $roamcardType, roamcard: $roamcard, trial: $trial,
      period: $period, sendTrialReminder: $sendTrialReminder, createdPlatform: $createdPlatform
    ) {
      roamcardType status
    }
  }
`);

/**
 * Returns the full membership, so the cached entry changes with the answer, before any query is
 * read again.
 */
export const GUEST_UPDATE_MEMBERSHIP = graphql(
  `
    mutation updateGuestMembership($id: ID!, $active: Boolean, $roamcardType: MembershipRoamcard) {
      updateMembership(active: $active, id: $id, roamcardType: $roamcardType) { ...Membership }
    }
  `,
  [MEMBERSHIP_FRAGMENT],
);

/**
 * Both reasons are required: the free text as well as the predefined one.
 */
export const GUEST_CANCEL_MEMBERSHIP = graphql(
  `
    mutation cancelMembership($id: ID!, $reason: String!, $reasonPredefined: SubscriptionReason!) {
      cancelMembership(id: $id, reason: $reason, reasonPredefined: $reasonPredefined) { ...Membership }
    }
  `,
  [MEMBERSHIP_FRAGMENT],
);

const UPDATE_CANCELLATION_SATISFACTION = graphql(`
  mutation updateCancellationSatisfaction($id: ID!, $cancellationSatisfaction: CancellationSatisfaction!) {
    updateCancellationSatisfaction(id: $id, cancellationSatisfaction: $cancellationSatisfaction) {
      id
    }
  }
`);

const REQUEST_MEMBERSHIP = graphql(`
  mutation requestMembership($spotId: ID!) {
    requestMembership(spotId: $spotId)
  }
`);

export type Membership = FragmentOf<typeof MEMBERSHIP_FRAGMENT>;

/**
 * Made once, so the fallback is the same array in every render. A new `[]` each time would rerun
 * effects and memos that depend on the list.
 */
const NO_MEMBERSHIPS: Membership[] = [];

export const useGetMemberships = () => {
  const { data, loading, error, refetch } = useQuery(GET_MEMBERSHIPS);
  return { memberships: data?.me?.memberships ?? NO_MEMBERSHIPS, loading, error, refetch };
};

export const useGetMembership = (id: string, fallback: Membership) => {
  const { memberships, loading, error, refetch } = useGetMemberships();
  // With memberships 1 and 2 in the list, id 3 gives the fallback, as does any id while the list
  // is loading. The result is therefore never undefined.
  return { membership: memberships.find((one) => one.id === id) ?? fallback, loading, error, refetch };
};

export const useStartMembership = () => {
  // The list of queries is what makes the new membership and the changed user appear.
  const [startMembership, { loading, error }] = useRefetchingMutation(
    START_MEMBERSHIP_V2,
    READ_AGAIN.membership,
  );
  return { startMembership, loading, error };
};

export const useUpdateMembership = () => {
  const [updateMembership, { loading, error }] = useRefetchingMutation(
    GUEST_UPDATE_MEMBERSHIP,
    READ_AGAIN.membership,
  );
  return { updateMembership, loading, error };
};

export const useCancelMembership = () => {
  // Uses a list of its own, `membershipEnd`, where starting and changing share one.
  const [cancelMembership, { loading, error }] = useRefetchingMutation(
    GUEST_CANCEL_MEMBERSHIP,
    READ_AGAIN.membershipEnd,
  );
  return { cancelMembership, loading, error };
};

export const useUpdateSatisfaction = () => {
  // Only an id comes back, so no shown value changes and nothing needs to be read again.
  const [updateSatisfaction, { loading, error }] = useMutation(UPDATE_CANCELLATION_SATISFACTION);
  return { updateSatisfaction, loading, error };
};

export const useRequestMembership = () => {
  // The answer is a bare value that belongs to no cached object.
  const [requestMembership, { loading, error }] = useMutation(REQUEST_MEMBERSHIP);
  return { requestMembership, loading, error };
};
