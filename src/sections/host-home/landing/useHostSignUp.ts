/*
 * Joins the host's form to account creation and to the navigation after it. An e-mail sign-up is
 * checked first, then created under the page's lock, then reported and led on; a social sign-up
 * arrives with its user and goes straight to backupHistory. Both ways share the same redirect and
 * origin.
 */
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { TrackEvent } from '@/data/analytics/events';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import type { useOneAtATime } from '@/data/client/useOneAtATime';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { serializePhoneNumber } from '@/data/rules/people/phoneNumbers';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { InvitedAs } from '@/data/schema/enumerations';
import type { Navigation } from '@/flows/navigation/types';
import { backupHistory } from '@/flows/sign-in/backupHistory';
import { FROM_HOST_PROFILE } from '@/flows/sign-in/redirect';
import { showAlert } from '@/platform/alert';
import { reportToAds } from '@/sections/auth/sign-up/reportToAds';
import { type NewUser, useCreateAccount } from '@/sections/auth/sign-up/useCreateAccount';
import { useHostSignUpForm } from './useHostSignUpForm';

const HOST_SIGN_UP = { redirect: FROM_HOST_PROFILE, createdFrom: CreatedFrom.HostApp };

/** What the buttons of the host's sign-up do. Every way ends where a first spot is published. */
export const useHostSignUp = (
  navigation: Navigation,
  { run }: ReturnType<typeof useOneAtATime>,
  scrollToSubmitButton: () => void,
) => {
  const createAccount = useCreateAccount();
  const { fields, errorForm, answer } = useHostSignUpForm();
  // Keeps the pending scroll across renders, so that unmounting can cancel it and no scroll is
  // asked of a page that is gone.
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrolling.current), []);

  /** For who came by Google, Facebook or Apple. */
  const navigateToApp = (user: CurrentUser) => void backupHistory(navigation, user, HOST_SIGN_UP);

  // Unlike the social way, this one adds the answer on how the host first heard of the service,
  // which the form collected.
  const navigateToAppEmail = (user: NewUser) => {
    const end = backupHistory(navigation, user, { ...HOST_SIGN_UP, ...answer });
    reportToAds(user.id, 'host');
    trackGuestEvent(TrackEvent.Lead);
    // Handing back the result of backupHistory lets the caller await it, so the lock is held until
    // that has ended. The two reports don't wait for it.
    return end;
  };

  const onEmailSignUp = () => {
    // An empty message means that the form may be sent. Otherwise nothing is created and the lock
    // is not taken.
    const message = errorForm();
    if (message) {
      const scrollBack = () => {
        // Scrolls 300 ms after OK is pressed and not at once; the timer's id goes into the ref for
        // the cleanup above.
        scrolling.current = setTimeout(scrollToSubmitButton, 300);
      };
      return showAlert('Incorrect value', message, [{ text: 'OK', onPress: scrollBack }]);
    }
    Keyboard.dismiss();
    const { phone, form } = fields;
    void run(async () => {
      const user = await createAccount({
        ...form,
        createdFrom: CreatedFrom.HostApp,
        invitedAs: InvitedAs.Host,
        phoneNumber: serializePhoneNumber(phone),
      });
      // Without a user from createAccount, nothing is reported and the form stays as it was typed.
      if (user) await navigateToAppEmail(user);
    });
  };

  return { fields, onEmailSignUp, navigateToApp };
};
