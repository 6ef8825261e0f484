/*
 * Saves or deletes a reply on the server and then writes the outcome into the review's `reply`
 * field. When the answer to a request gets lost, a fresh read of the spot's reviews tells whether
 * it went through. If the request ends in an error, the field stays as it was.
 */
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { updateField } from '@/data/client/updateField';
import type { Review } from '@/data/operations/records';
import { useDeleteReply, useSaveReply } from '@/data/operations/reviews/hostReviews';
import { GET_SPOT_REVIEWS } from '@/data/operations/reviews/spotReviews';

/** Posts and removes the host's reply to a review; every card that shows the review follows. */
export const useReply = (review: Review) => {
  const { saveReply } = useSaveReply();
  const { deleteReply } = useDeleteReply();
  const variables = { id: review.spot?.id ?? '' };
  const readAgain = [{ query: GET_SPOT_REVIEWS, variables }];

  /** As the server has it now. */
  const readReply = async () => {
    const { reviews } = await readNow(GET_SPOT_REVIEWS, variables);
    const current = reviews?.find(({ id }) => id === review.id);
    // Must throw: an undefined reply would look to `remove` as if the reply were gone.
    if (!current) throw new Error('The review can’t be read.');
    return current.reply;
  };

  return {
    post: async (text: string) => {
      const send = async () =>
        (await saveReply({ variables: { reviewId: review.id, text } })).data?.createReply;
      const look = async () => {
        const reply = await readReply();
        // The same text counts as proof that the post arrived; no reply or another text gives a
        // falsy result.
        return reply?.text === text && reply;
      };
      updateField(review, 'reply', await answerOrFind(send(), { look, readAgain }));
    },
    remove: async (id: string) => {
      const send = async () => (await deleteReply({ variables: { id } })).data?.removeReply;
      // Another reply in its place also counts as removed: for id '5', a current '8' gives true,
      // just as none does.
      const look = async () => (await readReply())?.id !== id;
      await answerOrFind<unknown>(send(), { look, readAgain, isRemoval: true });
      updateField(review, 'reply', null);
    },
  };
};
