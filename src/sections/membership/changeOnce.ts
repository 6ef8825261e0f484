import { requestError } from '@/data/client/errors';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { GET_MEMBERSHIPS, type Membership } from '@/data/operations/memberships';
import { READ_AGAIN } from '@/data/operations/readAgain';

type Test = (membership: Membership) => boolean;

/** The server may still be at work when its connection breaks, and the network be back in a moment. */
const PAUSES_BEFORE_LOOKS = [0, 2000, 5000];

const NOT_MADE = 'This did not go through, and you were not charged. Please try again.';
const UNCLEAR =
  'We lost the connection and can’t tell yet whether this went through. Please try again when you are online: ' +
  'you will not be charged twice.';

/** The membership that shows the change, as the server has it now. */
const look = async (isMade: Test) => {
  const { data } = await graphqlClient.query({ query: GET_MEMBERSHIPS, fetchPolicy: 'network-only' });
  const made = data?.me?.memberships?.find(isMade);
  // No answer of the change itself has done it.
  if (made) void refetch(READ_AGAIN.membership);
  return made;
};

const lookAgain = async (isMade: Test) => {
  let failure: unknown;
  for (const pause of PAUSES_BEFORE_LOOKS) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    try {
      const made = await look(isMade);
      if (made) return made;
      failure = new Error(NOT_MADE);
    } catch {
      failure = new Error(UNCLEAR);
    }
  }
  throw failure;
};

/**
 * Sends a change of the guest's membership, and never a second time: what an earlier press has done isn't sent
 * again, and when an answer gets lost, the membership tells whether the server made the change.
 */
export const changeOnce = async <Answer>(
  send: () => Promise<Answer>,
  isMade: Test,
): Promise<Answer | Membership> => {
  const earlier = await look(isMade);
  if (earlier) return earlier;
  try {
    return await send();
  } catch (error) {
    const isRefused = requestError(error).graphQLErrors?.some(({ path }) => !path || path.length < 2);
    if (!isRefused) return lookAgain(isMade);
    // On a broken connection a device may send a request anew by itself, which is then refused for its own success.
    const made = await look(isMade).catch(() => undefined);
    if (!made) throw error;
    return made;
  }
};
