/*
 * Confirms a spot's availability through useOneAtATime, whose busy flag goes back to the caller as
 * confirming.
 */
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';

/** Tells the server that a spot still takes guests. */
export const useConfirmAvailability = (refetchSpots: () => Promise<unknown>) => {
  const { updateSpot } = useUpdateSpot();
  const showFlashMessage = useFlashMessage();
  const { busy, run } = useOneAtATime();

  const confirmAvailability = (id: string) =>
    void run(async () => {
      // Awaited first, so if the update rejects there is neither a refetch nor a thank you.
      await updateSpot({ variables: { id, confirmAvailability: true } });
      // Not awaited: the thanks need not wait for the list, and a failed refetch is ignored.
      refetchSpots().catch(() => undefined);
      showFlashMessage({ title: 'Thank you!', description: 'Your availability is confirmed.' });
    });
  return { confirmAvailability, confirming: busy };
};
