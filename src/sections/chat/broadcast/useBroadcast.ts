/*
 * Holds the form of a broadcast and takes it through check, question and sending. submit either
 * marks the input as missed or opens the question, and confirming calls send. A success leaves the
 * page; a failure shows an alert and keeps the input.
 */
import { useState } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { requestError } from '@/data/client/errors';
import { answerOrFind } from '@/data/client/lostAnswers';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { findLatest } from '@/data/operations/chat/chatLists';
import { useMassMessage } from '@/data/operations/chat/chatMessages';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { type HostSpotSummary, useHostSpots } from '@/data/operations/spots/hostSpots';
import type { MassGuest } from '@/data/schema/enumerations';
import { useLeave } from '@/flows/navigation/useLeave';
import { showAlert } from '@/platform/alert';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A broadcast: its spot, its group and its text, and the question before it goes out. */
export const useBroadcast = (navigation: GuestScreenProps<'BroadcastMessages'>['navigation']) => {
  const { publishedSpots, loading, error, refetch } = useHostSpots();
  // The spots may come later than the screen.
  const [chosenSpot, setSpot] = useState<HostSpotSummary>();
  // Until the host chooses, this follows the first published spot; it is undefined while there is
  // none.
  const spot = chosenSpot ?? publishedSpots[0];
  const [group, setGroup] = useState<MassGuest>();
  const [text, setText] = useState('');
  // Never set back, so after one incomplete try a field that is emptied again shows its error at
  // once.
  const [missed, setMissed] = useState(false);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);

  const { massMessage } = useMassMessage();
  const leave = useLeave(navigation);
  const { busy, run } = useOneAtATime((error) => showAlert(JSON.stringify(requestError(error).message)));

  const send = async () => {
    if (!group || !spot) return;
    setIsAsking(false);
    const isSent = await run(async () => {
      // Must be read before sending: otherwise the new message could already be among the earlier
      // ones, and look would not recognise it.
      const earlier = await findLatest(text);
      const sent = massMessage({ variables: { spotId: spot.id, text, userGroup: group } });
      // Nobody should read it twice.
      const look = async () => (await findLatest(text)).some((copy) => !earlier.includes(copy));
      await answerOrFind(sent, { look, readAgain: READ_AGAIN.broadcast });
      await pause(300);
    });
    // After a failure the page stays open, with group and text ready for another try.
    if (!isSent) return;
    await pause(200);
    leave();
  };

  return {
    spots: publishedSpots,
    hasNoSpots: !!error && !spot,
    readSpots: () => void refetch().catch(() => undefined),
    spot,
    setSpot,
    group,
    setGroup,
    text,
    setText,
    missed,
    // Trimming serves only this check; the text is sent as typed.
    submit: () => (group && text.trim() && spot ? setIsAsking(true) : setMissed(true)),
    busy: busy || loading,
    info: { present: isInfoOpen, open: () => setIsInfoOpen(true), close: () => setIsInfoOpen(false) },
    confirmation: { present: isAsking, onClose: () => setIsAsking(false), onConfirm: () => void send() },
  };
};
