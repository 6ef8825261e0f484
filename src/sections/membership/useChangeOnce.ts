import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { GET_MEMBERSHIPS, type Membership } from '@/data/operations/memberships/memberships';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { lookOnce, lookUntilSure } from '@/sections/booking/paying/lostAnswer';
import { isRefusal } from '@/sections/booking/paying/refusals';

type Test = (membership: Membership) => boolean;

/** The membership that shows the change, as the server has it now. */
const look = async (isMade: Test) => {
  const { data } = await graphqlClient.query({ query: GET_MEMBERSHIPS, fetchPolicy: 'network-only' });
  const made = data?.me?.memberships?.find(isMade);
  // No answer of the change itself has done it.
  if (made) void refetch(READ_AGAIN.membership);
  return made;
};

/**
 * Gives the function that sends a change of the guest's membership, and never a second time: what an earlier press has
 * done isn't sent again, and when an answer gets lost, the membership tells whether the server made the change.
 */
export const useChangeOnce = () => {
  const showFlashMessage = useFlashMessage();

  const lookForLost = async (isMade: Test) => {
    const closeMessage = showFlashMessage({
      type: 'generic',
      autoClose: false,
      title: 'We are checking whether this went through',
      description:
        'The connection was lost on the way, and this can take a minute. You won’t be charged twice.',
    });
    const made = await lookUntilSure(() => look(isMade)).finally(closeMessage);
    // The next message would stay as long as this one, if it came in its place.
    await new Promise((resolve) => setTimeout(resolve));
    if (!made) throw new Error('This did not go through, and you were not charged. Please try again.');
    return made;
  };

  return async <Answer>(send: () => Promise<Answer>, isMade: Test): Promise<Answer | Membership> => {
    const earlier = await look(isMade);
    if (earlier) return earlier;
    try {
      return await send();
    } catch (error) {
      // Also after a refusal: on a broken connection a device may send a request anew by itself, which is then refused
      // for its own success.
      const made = await lookOnce(() => look(isMade)).catch(() => undefined);
      if (made) return made;
      if (isRefusal(error)) throw error;
      return lookForLost(isMade);
    }
  };
};
