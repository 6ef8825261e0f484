/*
 * Fetches an invite link through a mutation, preset to `InvitedAs.Paid`, so `url` stays undefined
 * until `getInviteUrl` has been called and has answered with a link.
 */
import { useMutation } from '@apollo/client/react';
import { InvitedAs } from '@/data/schema/enumerations';
import { graphql } from '@/data/schema/graphql';

const GET_INVITE_URL = graphql(`
  mutation getInviteUrl($inviteType: InvitedAs) {
    getInviteUrl(inviteType: $inviteType)
  }
`);

export const useInviteUrl = () => {
  const [getInviteUrl, { data, loading }] = useMutation(GET_INVITE_URL, {
    variables: { inviteType: InvitedAs.Paid },
  });
  return { getInviteUrl, url: data?.getInviteUrl ?? undefined, loading };
};
