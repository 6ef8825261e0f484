/*
 * Holds a host's unsaved edits to the automated messages and lays them over the recorded values,
 * or over defaults where nothing is recorded. Saving first checks the merged result, then sends it
 * whole and calls onSaved only after the update has succeeded.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';

const WELCOME = 'Howdy!\n\nThanks for booking our spot! I hope you enjoy our yard today.';
const THANK_YOU =
  'Thank you for visiting! It would help a lot if you would take a moment to write a review. I would appreciate it!';

interface AutoMessages {
  hostWelcomeMessagesOn: boolean;
  hostWelcomeMessageText: string;
  hostThankYouMessagesOn: boolean;
  hostThankYouMessageText: string;
}

/**
 * A text of blanks counts as missing, but only for a message that is on: (true, '  ') is missing,
 * (false, '  ') is not.
 */
const isMissing = (on: boolean, text: string) => on && !text.trim();

/** The messages that the server sends to a host's first-time guests, as edited here. */
export const useAutoMessages = (onSaved: () => void) => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const { busy: saving, run } = useOneAtATime();
  // Only changed fields are kept here, so a user who loads later still fills the others.
  const [edits, setEdits] = useState<Partial<AutoMessages>>({});
  const [textMissing, setTextMissing] = useState(false);

  const messages: AutoMessages = {
    hostWelcomeMessagesOn: user?.hostWelcomeMessagesOn ?? false,
    hostWelcomeMessageText: user?.hostWelcomeMessageText || WELCOME,
    hostThankYouMessagesOn: user?.hostThankYouMessagesOn ?? false,
    hostThankYouMessageText: user?.hostThankYouMessageText || THANK_YOU,
    ...edits,
  };

  const save = () => {
    const missing =
      isMissing(messages.hostWelcomeMessagesOn, messages.hostWelcomeMessageText) ||
      isMissing(messages.hostThankYouMessagesOn, messages.hostThankYouMessageText);
    setTextMissing(missing);
    if (missing || !user) return;
    void run(async () => {
      await updateUser({ variables: { id: user.id, ...messages } });
      onSaved();
    });
  };

  return {
    messages,
    // Merges into the latest edits, so two changes made before a render are both kept.
    edit: (changes: Partial<AutoMessages>) => setEdits((earlier) => ({ ...earlier, ...changes })),
    textMissing,
    save,
    saving,
  };
};
