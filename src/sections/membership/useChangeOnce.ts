import { answerUntilSure, isRefusal, lookOnce } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { refetch } from '@/data/client/refetch';
import { GET_MEMBERSHIPS, type Membership } from '@/data/operations/memberships/memberships';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';

type Test = (membership: Membership) => boolean;

/**
 * Gives the function that sends a change of the guest's membership, and never a second time: what an earlier press has
 * done isn't sent again, and when an answer gets lost, the membership tells whether the server made the change.
 */
export const useChangeOnce = () => {
  const showFlashMessage = useFlashMessage();
  const showUnclear = () =>
    showFlashMessage({
      type: 'generic',
      autoClose: false,
      title: 'We are checking whether this went through',
      description:
        'The connection was lost on the way, and this can take a minute. You won’t be charged twice.',
    });

  return async <Answer>(
    send: () => Promise<Answer | null | undefined>,
    isMade: Test,
  ): Promise<Answer | Membership> => {
    const readAgain = READ_AGAIN.membership;
    /** The membership that shows the change, as the server has it now. */
    const look = async () => (await readNow(GET_MEMBERSHIPS)).memberships?.find(isMade);

    const earlier = await look();
    if (earlier) {
      void refetch(readAgain);
      return earlier;
    }
    let closeMessage: (() => void) | undefined;
    try {
      return await answerUntilSure(send(), {
        look,
        readAgain,
        onUnclear: () => (closeMessage = showUnclear()),
        nothingDone: 'This did not go through, and you were not charged. Please try again.',
      });
    } catch (error) {
      // On a broken connection a device may send a request anew by itself, which is then refused for its own success.
      const made = isRefusal(error) && (await lookOnce(look).catch(() => undefined));
      if (!made) throw error;
      return made;
    } finally {
      closeMessage?.();
      // The next message would stay as long as this one, if it came in its place.
      await new Promise((resolve) => setTimeout(resolve));
    }
  };
};
