/*
 * Holds the answers of the deactivation form and takes them through check, confirmation and
 * request. The form writes mode, day, reason and details; submit opens the sheet if the answer
 * needed for the mode is there; the sheet's confirm sends the mutation. After a success the sheet
 * hides first, and then the screen is left.
 */
import { useState } from 'react';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { graphqlErrorString } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useDeactivateSpot } from '@/data/operations/spots/updateSpot';
import type { Day } from '@/data/rules/days';
import type { SpotReason } from '@/data/schema/enumerations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useLeave } from '@/flows/navigation/useLeave';
import { showAlert } from '@/platform/alert';
import { useAfterHide } from '@/ui/sheet/useAfterHide';

type Mode = 'until a day' | 'indefinitely';

/** For how long a spot is turned off and why, and the sheet that does it. */
export const useDeactivation = (
  id: string,
  navigation: GuestScreenProps<'SpotDeactivate', ModalParams>['navigation'],
) => {
  const [mode, setMode] = useState<Mode>('until a day');
  const [day, setDay] = useState<Day | null>(null);
  const [showCalendar, setShowCalendar] = useState(false);
  const [reason, setReason] = useState<SpotReason>();
  const [details, setDetails] = useState('');
  const [showError, setShowError] = useState(false);
  const [present, setPresent] = useState(false);

  const { deactivateSpot } = useDeactivateSpot();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  const { afterHide, onModalHide } = useAfterHide();
  // The message of a failed run is shown in an alert without a title.
  const { busy, run } = useOneAtATime((error) => showAlert('', graphqlErrorString(error)));
  const isForGood = mode === 'indefinitely';

  const deactivate = async () => {
    crashlyticsLog(`SpotEdit, confirmed deactivation, id:${id}`);
    const why = { turnOffReason: details, turnOffReasonPredefined: reason };
    // A failure here skips the lines below, so the sheet stays open for another try. Until a day,
    // the variables are id and that day; indefinitely, turnBackOnAt is null and both reason fields
    // go along. Details typed before switching back to a day are not sent.
    await deactivateSpot({
      variables: { id, turnBackOnAt: isForGood ? null : day, ...(isForGood && why) },
    });
    // Registered before the sheet is told to hide, so that the callback is already waiting when
    // onModalHide comes.
    afterHide(() => {
      leave();
      showFlashMessage();
    });
    setPresent(false);
  };

  return {
    isForGood,
    // The error belongs to the question of the other mode, so it goes. Day and reason are kept for
    // a switch back.
    chooseMode: (chosen: Mode) => {
      setMode(chosen);
      setShowError(false);
      if (chosen === 'indefinitely') setShowCalendar(false);
    },
    day,
    // Tapping the chosen day again clears it.
    chooseDay: (tapped: Day) => setDay(tapped === day ? null : tapped),
    showCalendar,
    openCalendar: () => {
      setShowCalendar(true);
      setShowError(false);
    },
    reason,
    chooseReason: (chosen: SpotReason) => {
      setReason(chosen);
      setShowError(false);
    },
    details,
    setDetails,
    showError,
    hideError: () => setShowError(false),
    submit: () => {
      // Details are optional and don't count. Indefinitely without a reason gives false: the error
      // shows and the sheet stays shut.
      const isComplete = !!(isForGood ? reason : day);
      setShowError(!isComplete);
      setPresent(isComplete);
    },
    sheet: {
      present,
      onClose: () => setPresent(false),
      onModalHide,
      loading: busy,
      confirm: () => void run(deactivate),
    },
  };
};

export type Deactivation = ReturnType<typeof useDeactivation>;
