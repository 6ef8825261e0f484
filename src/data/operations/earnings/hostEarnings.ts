import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import type { Day } from '@/data/rules/days';
import { graphql, type VariablesOf } from '@/data/schema/graphql';

export const HOST_MEMBERSHIP_EARNINGS = graphql(`
  query hostMembershipEarnings($ids: [ID!]) {
    me { id membershipTotalEarnings(spotIds: $ids) }
  }
`);

const MY_EARNINGS = graphql(`
  query myEarnings {
    me { id earnings }
  }
`);

const GUEST_EARNINGS = graphql(`
  query myEarnings($from: ISO8601Date, $to: ISO8601Date) {
    me { id guestEarnings: earnings(fromMembers: false, from: $from, to: $to) }
  }
`);

const TOTAL_EARNINGS = graphql(`
  query totalEarnings(
    $asHost: Boolean, $spots: [ID!], $status: [String!], $from: ISO8601DateTime, $to: ISO8601DateTime
  ) {
    totalEarnings(spots: $spots, asHost: $asHost, status: $status, from: $from, to: $to)
  }
`);

const USER_PAYOUTS = graphql(`
  query userPayouts {
    me {
      id
      payouts {
        collection { id createdAt success payout }
        metadata { totalEarnings totalCount totalPages currentPage monthToDateEarnings limitValue }
      }
    }
  }
`);

export const USER_PAYOUT_ACCOUNT = graphql(`
  query userPayoutAccount {
    me {
      id payoutAccountId payoutEnabled
      payoutAccounts { bankName last4 currency id }
    }
  }
`);

export const useHostMembershipEarnings = (ids: string[]) => {
  const { data, loading, error, refetch } = useQuery(HOST_MEMBERSHIP_EARNINGS, { variables: { ids } });
  return { earnings: data?.me?.membershipTotalEarnings, loading, error, refetch };
};

/** All that the host has earned, read anew at each opening. */
export const useGetTotalEarnings = () => {
  const { data, loading, error, refetch } = useQuery(MY_EARNINGS, { fetchPolicy: 'cache-and-network' });
  return { totalEarnings: data?.me?.earnings, loading: loading && !data, error, refetch };
};

/** The earnings from the first to the last day, read anew; of all time without them. */
export const useGetEarnings = (from?: Day, to?: Day) => {
  const { data, loading, error, refetch } = useQuery(GUEST_EARNINGS, {
    variables: { from, to },
    fetchPolicy: 'cache-and-network',
  });
  return { guestEarnings: data?.me?.guestEarnings, loading: loading && !data, error, refetch };
};

/** What the reservations that match have earned together. */
export const useGetUserEarnings = (variables: VariablesOf<typeof TOTAL_EARNINGS>) => {
  const { data, loading, error, refetch } = useQuery(TOTAL_EARNINGS, {
    variables,
    // Each filter has an answer of its own, which a refund makes wrong.
    fetchPolicy: 'cache-and-network',
  });
  return { userEarnings: data?.totalEarnings, loading, error, refetch };
};

/** What the host was paid, read anew at each opening: a refund changes the total. */
export const useGetPayouts = () => {
  const { data, loading, error, refetch } = useQuery(USER_PAYOUTS, { fetchPolicy: 'cache-and-network' });
  return { payouts: data?.me?.payouts, loading: loading && !data, error, refetch };
};

/** Read anew at each opening: the host may have set the account up on another device. */
export const usePayoutAccount = () => {
  const { data, loading, error, refetch } = useQuery(USER_PAYOUT_ACCOUNT, {
    fetchPolicy: 'cache-and-network',
  });
  return { user: data?.me, loading: loading && !data, error, refetch };
};

/** The payout account as the server has it now. */
export const getUserPayoutAccount = async () => {
  const { data } = await graphqlClient.query({ query: USER_PAYOUT_ACCOUNT, fetchPolicy: 'network-only' });
  return data?.me;
};
