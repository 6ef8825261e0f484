import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { type CurrentUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { OTHER_ANSWER } from '@/flows/first-hear/firstHear';
import { useFirstHear } from '@/flows/first-hear/useFirstHear';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useSaving } from '@/flows/flash-messages/useSaving';
import { useLeave } from '@/flows/navigation/useLeave';
import { firstFault, profileChanges, profileForm, type ProfileForm } from './profileForm';

export type ProfilePart = NonNullable<ReturnType<typeof firstFault>> | 'firstHear';

/** The profile as the person edits it. It begins with what is known, and no later answer writes over it. */
export const useProfile = (
  user: CurrentUser,
  { route, navigation }: Pick<GuestScreenProps<'GuestProfile'>, 'route' | 'navigation'>,
  showFault: (part: ProfilePart) => void,
) => {
  const { isHost = false, onBack } = route.params ?? {};
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  const { busy, run } = useSaving();
  const [began] = useState(() => profileForm(user, isHost));
  const [form, setForm] = useState(began);
  const [showErrors, setShowErrors] = useState(false);

  const { input, answer, setOtherValueMissed } = useFirstHear(user.firstHear);
  const asksFirstHear = isHost && !user.firstHear;
  const isAnswerMissed = asksFirstHear && !input.firstHear;

  const save = () => {
    const isOtherMissed = asksFirstHear && input.firstHear === OTHER_ANSWER && !input.otherHearValue.trim();
    setOtherValueMissed(isOtherMissed);
    const fault =
      firstFault(form, user.avatar) ?? (isAnswerMissed || isOtherMissed ? 'firstHear' : undefined);
    if (fault) {
      setShowErrors(true);
      return showFault(fault);
    }
    void run(async () => {
      // Without the question the answer goes out as it is stored, and the account that went with it stays.
      const firstHear = asksFirstHear ? answer : { firstHear: user.firstHear };
      await updateUser({ variables: { id: user.id, ...profileChanges(form, began, isHost), ...firstHear } });
      Keyboard.dismiss();
      onBack?.();
      leave();
      showFlashMessage();
    });
  };

  return {
    form,
    change: (changes: Partial<ProfileForm>) => setForm((current) => ({ ...current, ...changes })),
    showErrors,
    save,
    saving: busy,
    /** The question how a host first heard of Fennock, while it has no answer. */
    firstHear: asksFirstHear ? { input, isMissed: showErrors && isAnswerMissed } : undefined,
  };
};

export type Profile = ReturnType<typeof useProfile>;
