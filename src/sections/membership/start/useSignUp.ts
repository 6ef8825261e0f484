/*
 * Holds the state of the sign-up and joins its parts. The user's history, the chosen plan and the
 * test groups form one offer, which feeds both the prices and the request. Pressing start leads
 * through the sign-in gate to the confirmation; from there sendRequest starts the membership, and
 * goOn picks the next screen. Skipping goes straight to the checkout and starts nothing.
 */
import { useState } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/people/currentUser';
import { hadMembership } from '@/data/rules/memberships/membershipPlans';
import { CreatedFrom, CreatedFromMembership, CreatedPlatform } from '@/data/schema/createdFrom';
import { useSignInGate } from '@/flows/sign-in/useSignInGate';
import { os } from '@/platform/os';
import { tikTok } from '@/platform/tiktok';
import {
  congratulate,
  isForBooking,
  openCheckout,
  openOverview,
  openPlaymates,
  type SignUpNavigation,
  type SignUpStart,
} from '../ways';
import { FIRST_CHOICE } from './offers';
import { type Offer, priceTexts } from './signUpTexts';
import { skipText } from './skipRule';
import { useMembershipStart } from './useMembershipStart';
import { useSignUpTests } from './useSignUpTests';

export type SignUp = ReturnType<typeof useSignUp>;

/** A membership in the making: the chosen plan, and the way from the button to where the guest goes on. */
export const useSignUp = (start: SignUpStart, navigation: SignUpNavigation) => {
  const { user } = useGetUser();
  const { loading: loadingTests, required, testGroups } = useSignUpTests();
  // Holds the whole plan, although its setter speaks of a type.
  const [plan, setSelectedType] = useState(FIRST_CHOICE);
  const [reminderOn, setReminderOn] = useState(false);
  const [modal, setModal] = useState(false);
  const withAccount = useSignInGate();
  useOpeningReport({ event: TrackEvent.MembershipScreen, amplitude: 'subscriptionsignupview' });

  // Worked out on each render, so a guest who signs in and turns out to have had a membership
  // before loses the trial at once.
  const offer: Offer = { plan, trial: !hadMembership(user), testGroups };
  // The order decides: a booking under way comes before the source. Without `trial` nothing was
  // started here, so the overview opens with no congratulation. A paid start passes false and is
  // still congratulated, hence the comparison with undefined.
  const goOn = (trial?: boolean) => {
    if (isForBooking(start)) return openCheckout(navigation, start);
    if (start.source === CreatedFromMembership.PlaymatesApp) return openPlaymates();
    openOverview(navigation);
    if (trial !== undefined) congratulate(start, trial);
  };

  // The total is there only while the confirmation is open. `offer` also brings the test groups
  // along, which this hook doesn't read.
  const { sendRequest, loading, disabled } = useMembershipStart(
    {
      total: modal ? priceTexts(offer).total : undefined,
      ...offer,
      source: start.source,
      createdPlatform: os === 'ios' ? CreatedPlatform.Ios : CreatedPlatform.Android,
      sendTrialReminder: reminderOn,
      // Called for trials only. The AppsFlyer event carries the user's id and is left out without
      // a user.
      reportTrial: () => {
        void send(() => tikTok.logStartTrial());
        if (user) void logAppsflyerEvent('af_start_trial', user.id);
      },
    },
    navigation,
    () => goOn(offer.trial),
  );

  // Works with the user the gate hands over, because `user` from this render may date from before
  // the sign-in.
  const onStartPress = () =>
    withAccount(CreatedFrom.AppMemberships, (signedIn, afterSignIn) => {
      // Who turns out to be a member has nothing to pay.
      if (afterSignIn && signedIn.activeRoamcard) return goOn();
      setModal(true);
      trackGuestEvent(TrackEvent.MembershipConfirmationModal);
    });

  const skip = skipText({ ...start, required });
  return {
    offer,
    loadingTests,
    loading,
    disabled,
    modal,
    reminderOn,
    setReminderOn,
    setSelectedType,
    skip: skip ? { text: skip, onPress: () => openCheckout(navigation, start) } : undefined,
    goBack: () => navigation.goBack(),
    onStartPress,
    onModalClose: () => setModal(false),
    sendRequest,
  };
};
