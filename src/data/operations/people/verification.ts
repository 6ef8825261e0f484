import { useCallback } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { graphql } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';

// Both send a message. Asking is the effect, so no answer may come from the cache.
export const VERIFY_EMAIL = graphql(`
  query verifyEmail {
    verifyEmail
  }
`);

export const VERIFY_PHONE_NUMBER = graphql(`
  query verifyPhoneNumber {
    verifyPhoneNumber
  }
`);

const ME_PHONE_VERIFIED = graphql(`
  query mePhoneVerified {
    me { id phoneNumberVerified }
  }
`);

const requireSent = (sent: boolean | null | undefined) => {
  if (!sent) throw new Error('The link could not be sent');
};

/** Sends the link that confirms the e-mail address again; fails when the server didn't. */
export const resendEmailLink = async () => {
  const { data } = await graphqlClient.query({ query: VERIFY_EMAIL, fetchPolicy: 'no-cache' });
  requireSent(data?.verifyEmail);
};

/** The same for the phone number. */
export const resendPhoneLink = async () => {
  const { data } = await graphqlClient.query({ query: VERIFY_PHONE_NUMBER, fetchPolicy: 'no-cache' });
  requireSent(data?.verifyPhoneNumber);
};

export const useGetResendPhone = () => {
  const [run, { data, loading }] = useQueryOnDemand(VERIFY_PHONE_NUMBER, 'no-cache');
  const getResendPhone = useCallback(async () => {
    const answer = await run();
    requireSent(answer.data?.verifyPhoneNumber);
    return answer;
  }, [run]);
  return { getResendPhone, data, loading };
};

export const useGetMePhoneVerified = () => {
  const [getMePhoneVerified] = useQueryOnDemand(ME_PHONE_VERIFIED, 'network-only');
  return { getMePhoneVerified };
};
