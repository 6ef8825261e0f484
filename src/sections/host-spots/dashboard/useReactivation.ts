/*
 * Keeps the state of the reactivation sheet and sends the update behind it. The caller uses open
 * for its buttons and spreads sheet into the modal. Success and failure both end in close, which
 * leaves the message to be shown once the sheet is hidden.
 */
import { useState } from 'react';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { graphqlErrorString } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useAfterHide } from '@/ui/sheet/useAfterHide';

/** The sheet that brings a spot back, and what it does. */
export const useReactivation = (id: string) => {
  const [present, setPresent] = useState(false);
  const { updateSpot } = useUpdateSpot();
  const showFlashMessage = useFlashMessage();
  const { afterHide, onModalHide } = useAfterHide();

  const close = (next?: () => void) => {
    // Handed over before the sheet is told to hide, so it is in place when onModalHide comes.
    afterHide(next);
    setPresent(false);
  };
  const { busy, run } = useOneAtATime((error) =>
    close(() =>
      showFlashMessage({
        type: 'error',
        title: 'Spot is unavailable',
        description: graphqlErrorString(error),
      }),
    ),
  );

  return {
    open: () => setPresent(true),
    sheet: {
      present,
      onClose: () => setPresent(false),
      onModalHide,
      loading: busy,
      confirm: () =>
        void run(async () => {
          crashlyticsLog(`SpotEditDashboard, confirmed reactivate, id:${id}`);
          // If this throws, the success message is skipped and the error goes to the handler given
          // to useOneAtATime.
          await updateSpot({ variables: { id, live: true } });
          close(() => showFlashMessage());
        }),
    },
  };
};
