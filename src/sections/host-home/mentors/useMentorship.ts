/*
 * Holds which of two sheets is open, saves the change made in it, and reports the result in a
 * flash message.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useAfterHide } from '@/ui/sheet/useAfterHide';

type Sheet = 'start' | 'settings';

/** The two sheets in which a host becomes a mentor, and how they end. A failed change leaves its sheet open. */
export const useMentorship = () => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const { afterHide, onModalHide } = useAfterHide();
  const [sheet, setSheet] = useState<Sheet>();
  // Each opening begins with what the server knows.
  const [openings, setOpenings] = useState(0);
  const { busy, run } = useOneAtATime(() =>
    showFlashMessage({
      type: 'error',
      description: 'Something went wrong. Please try again later',
      atTop: true,
    }),
  );

  const open = (name: Sheet) => {
    setOpenings((count) => count + 1);
    setSheet(name);
  };
  const close = () => setSheet(undefined);

  const change = (
    changes: { hostMentor: boolean; hostMentorsMessageText?: string },
    message?: Parameters<typeof showFlashMessage>[0],
  ) =>
    void run(async () => {
      // Until the user is loaded there is no id to save under, so the sheet stays as it is.
      if (!user) return;
      await updateUser({ variables: { id: user.id, ...changes } });
      // Reached only if the update didn't throw. The message is handed over before the closing
      // starts, so it is already waiting when the sheet reports `onModalHide`.
      afterHide(() => showFlashMessage(message));
      close();
    });

  return {
    user,
    openings,
    open,
    change,
    // One `sheet` value serves both, so they can't be open together: with 'start', `showModal` is
    // true for 'start' and false for 'settings'.
    sheetProps: (name: Sheet) => ({ showModal: sheet === name, onClose: close, onModalHide, loading: busy }),
  };
};
