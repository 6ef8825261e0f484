/*
 * Saves a phone number through the account update, one save at a time, and shows a flash message
 * when that fails.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateUser } from '@/data/operations/people/currentUser';
import { type PhoneNumberValue, serializePhoneNumber } from '@/data/rules/people/phoneNumbers';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { Keyboard } from 'react-native';

/** Puts a phone number into the guest's account. */
export const useSavePhone = (userId = '') => {
  const [saved, setSaved] = useState(false);
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const { busy, run } = useOneAtATime(() =>
    showFlashMessage({
      type: 'error',
      title: 'Unable to save changes',
      description: 'Please, try again later',
    }),
  );

  const save = (phone: PhoneNumberValue) => {
    Keyboard.dismiss();
    void run(async () => {
      await updateUser({ variables: { id: userId, phoneNumber: serializePhoneNumber(phone) } });
      // Reached only if the update didn't throw, so a failed save leaves the prompt unsaved and
      // the guest can try again.
      setSaved(true);
    });
  };
  return { saved, saving: busy, save };
};
