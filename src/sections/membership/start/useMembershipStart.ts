import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/trackGuestEvent';
import { graphqlErrorString } from '@/data/client/errors';
import { DONE_FOR_GOOD, useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/currentUser';
import { useStartMembership } from '@/data/operations/memberships';
import { userFillPayment } from '@/data/rules/checkout';
import type { RoamcardPlan } from '@/data/rules/membershipPlans';
import type { CreatedFromMembership, CreatedPlatform } from '@/data/schema/createdFrom';
import { SubscriptionPeriod } from '@/data/schema/enumerations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useCreatePaymentMethod } from '@/sections/booking/payments/useCreatePaymentMethod';
import { changeOnce } from '../changeOnce';
import { billingOf, planId } from '../plans';

interface MembershipStart {
  plan: RoamcardPlan;
  trial: boolean;
  source?: CreatedFromMembership;
  createdPlatform?: CreatedPlatform;
  sendTrialReminder: boolean;
}

/** The button that starts a membership: asks for a card where there is none, and charges once. */
export const useMembershipStart = (
  { plan, trial, source, ...start }: MembershipStart,
  onStarted: (trial: boolean) => void,
) => {
  const { user } = useGetUser();
  const { startMembership } = useStartMembership();
  const showFlashMessage = useFlashMessage();
  const { annual, amount } = billingOf(plan);
  const { didTapCheckoutButton } = useCreatePaymentMethod({
    primaryButtonLabel: 'Subscribe',
    amount: trial ? 0 : amount,
  });
  const { busy, run } = useOneAtATime((error) =>
    showFlashMessage({ type: 'error', title: 'Error', description: graphqlErrorString(error) }),
  );

  const [isSending, setIsSending] = useState(false);
  // Whoever leaves now would not learn what became of the money.
  usePreventRemove(isSending, () => undefined);

  // Something else may have opened over the page meanwhile. Then the guest goes on after coming back.
  const [started, setStarted] = useState<{ trial: boolean }>();
  const isFocused = useIsFocused();
  const goOn = useEffectEvent((membership: { trial: boolean }) => {
    setStarted(undefined);
    onStarted(membership.trial);
  });
  useEffect(() => {
    if (started && isFocused) goOn(started);
  }, [started, isFocused]);

  const saveCard = async () => {
    const isSaved = await new Promise<boolean>((resolve) => {
      void didTapCheckoutButton(
        () => resolve(true),
        () => resolve(false),
      );
    });
    trackGuestEvent(TrackEvent.MembershipPaymentModal);
    return isSaved;
  };

  const variables = {
    ...start,
    roamcard: true,
    roamcardType: planId(plan),
    createdFrom: source,
    trial,
    period: annual ? SubscriptionPeriod.Yearly : SubscriptionPeriod.Monthly,
  };

  const sendRequest = () =>
    run(async () => {
      if (!userFillPayment(user) && !(await saveCard())) return undefined;
      setIsSending(true);
      try {
        await changeOnce(
          () => startMembership({ variables }),
          ({ active, roamcardType }) => Boolean(active && roamcardType),
        );
        setStarted({ trial });
      } finally {
        setIsSending(false);
      }
      if (!user?.tester) trackGuestEvent(TrackEvent.NewSubscription);
      if (trial) {
        void trackAmplitudeEvent('subscriptionsignupsuccess');
        trackGuestEvent(TrackEvent.StartTrial);
      }
      return DONE_FOR_GOOD;
    });

  return { sendRequest: () => void sendRequest(), loading: busy };
};
