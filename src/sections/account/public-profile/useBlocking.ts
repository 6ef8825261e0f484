/*
 * Joins the signed-in user's block list, the two mutations and the state of the confirmation sheet
 * into one object for the profile. Blocking goes through the question first, while unblocking runs
 * at once. Both share one `run` and its `busy` flag.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useBlockUser, useUnblockUser } from '@/data/operations/people/otherUsers';
import { useAfterHide } from '@/ui/sheet/useAfterHide';

/** Whether the signed-in person blocks another one, and the way to change that. */
export const useBlocking = (id: string, openSupport: () => void) => {
  const { user } = useGetUser();
  const { blockUser } = useBlockUser();
  const { unblockUser } = useUnblockUser();
  const { busy, run } = useOneAtATime();
  const { afterHide, onModalHide } = useAfterHide();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const variables = { id };

  // Until the user is loaded both flags are false, so `isOther` means a known and different
  // person.
  return {
    isBlocked: !!user?.blockedUsers?.some((blocked) => blocked.id === id),
    isOther: !!user?.id && user.id !== id,
    busy,
    ask: () => setIsAsking(true),
    unblock: () => void run(() => unblockUser({ variables })),
    /** For `BlockUserModal`. */
    question: {
      present: isAsking,
      loading: busy,
      onClose: close,
      onModalHide,
      // `close` comes after the awaited mutation, so a rejected block leaves the question open.
      onSumbit: () =>
        void run(async () => {
          await blockUser({ variables });
          close();
        }),
      // The follow-up is handed over before the sheet starts to close, so that it is already
      // waiting when `onModalHide` comes.
      openSupport: () => {
        afterHide(openSupport);
        close();
      },
    },
  };
};
