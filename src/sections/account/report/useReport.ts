/*
 * Carries a report through its stages: typing, a missed reason, the question, sending and sent.
 * `submit` checks the reason and opens the question, and `onConfirm` sends it. The stages are
 * separate flags, so a failed request can fall back to the question with the reason intact.
 */
import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { graphql } from '@/data/schema/graphql';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { useAfterHide } from '@/ui/sheet/useAfterHide';

/** Reports a spot or a person: `type` is "spot" or "user". */
const SEND_SPOT_REPORT = graphql(`
  mutation createReport($id: ID!, $reason: String!, $type: String!) {
    createReport(id: $id, reason: $reason, type: $type) { id }
  }
`);

/** A report of a spot or a person: its reason, the question before it goes out, and whether it did. */
export const useReport = (params: ModalParams['Report']) => {
  const [createReport] = useMutation(SEND_SPOT_REPORT);
  const { busy, run } = useOneAtATime();
  const { afterHide, onModalHide } = useAfterHide();
  const [reason, setReason] = useState('');
  const [isMissed, setIsMissed] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const field = useRef<TextInputHandle>(null);

  return {
    reason,
    setReason,
    isMissed,
    isSent,
    field,
    // A reason of mere spaces is emptied as well as marked, so that the placeholder shows again
    // beside the error.
    submit: () => {
      Keyboard.dismiss();
      if (reason.trim()) return setIsAsking(true);
      setReason('');
      setIsMissed(true);
    },
    question: {
      present: isAsking,
      loading: busy,
      onModalHide,
      // Declining returns the cursor to the field, but the focus waits for the sheet to be gone.
      onClose: () => {
        afterHide(() => field.current?.focus());
        setIsAsking(false);
      },
      onConfirm: () => {
        setIsMissed(false);
        // If the mutation rejects, neither setter below it runs: the question stays open for
        // another try. The reason goes out as typed, untrimmed.
        void run(async () => {
          // `type` tells which of the two params exists, so it has to be checked before the id is
          // read.
          const { id } = params.type === 'spot' ? params.spot : params.user;
          await createReport({ variables: { id, reason, type: params.type } });
          setIsSent(true);
          setIsAsking(false);
        });
      },
    },
  };
};
