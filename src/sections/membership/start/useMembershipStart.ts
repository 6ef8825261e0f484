/*
 * Takes one press of the button from a missing card to a started membership. The press goes
 * through `run` of the paying button; inside it, sendRequest saves a card if there is none, sends
 * the mutation through changeOnce, picks the next screen and then reports the start. A press that
 * ends at the card returns undefined, and a settled one returns DONE_FOR_GOOD.
 */
import { TrackEvent } from '@/data/analytics/events';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { graphqlErrorString } from '@/data/client/errors';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useStartMembership } from '@/data/operations/memberships/memberships';
import { userFillPayment } from '@/data/rules/bookings/checkout';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { CreatedFromMembership, CreatedPlatform } from '@/data/schema/createdFrom';
import { SubscriptionPeriod } from '@/data/schema/enumerations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { usePayingButton } from '@/sections/booking/paying/usePayingButton';
import { useCreatePaymentMethod } from '@/sections/booking/payments/useCreatePaymentMethod';
import { congratulation } from '../memberTexts';
import { billingOf, planId } from '../plans';
import { useChangeOnce } from '../useChangeOnce';
import { closeSignUp, openOverview, type SignUpNavigation } from '../ways';

interface MembershipStart {
  /** What the guest reads beside the button; none while it doesn't show. */
  total: string | undefined;
  plan: RoamcardPlan;
  trial: boolean;
  source?: CreatedFromMembership;
  createdPlatform?: CreatedPlatform;
  sendTrialReminder: boolean;
  /** Tells the services that only this page reports to. */
  reportTrial?: () => void;
}

/** The button that starts a membership: asks for a card where there is none, and charges once. */
export const useMembershipStart = (
  { total, plan, trial, source, createdPlatform, sendTrialReminder, reportTrial }: MembershipStart,
  navigation: SignUpNavigation,
  goOn: () => void,
) => {
  const { user } = useGetUser();
  const { startMembership } = useStartMembership();
  const showFlashMessage = useFlashMessage();
  // A function and not a value, because it is asked after the request: the guest may have left the
  // page while the card or the answer was pending.
  const isInFront = useIsInFront(navigation);
  const { annual, amount } = billingOf(plan);
  // A trial takes nothing today, so 0 is passed. A paid start passes the charge of the whole
  // period, which for the yearly Bronze plan is 192 and not the 16 per month.
  const { didTapCheckoutButton } = useCreatePaymentMethod({
    primaryButtonLabel: 'Subscribe',
    amount: trial ? 0 : amount,
  });
  const changeOnce = useChangeOnce();
  const { busy, run, disabled } = usePayingButton(total, (error) =>
    showFlashMessage({ type: 'error', title: 'Error', description: graphqlErrorString(error) }),
  );

  // Turns the two callbacks of the card flow into one promise, so that sendRequest can wait for a
  // plain yes or no. The event is sent for both answers.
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

  // Serves the request and also the comparison after it: `period` is held against the period of
  // the membership that came back.
  const variables = {
    roamcard: true,
    roamcardType: planId(plan),
    createdFrom: source,
    createdPlatform,
    trial,
    period: annual ? SubscriptionPeriod.Yearly : SubscriptionPeriod.Monthly,
    sendTrialReminder,
  };

  // Testers are left out of NewSubscription only; their trials still send the events further down.
  // A paid start ends after that first event.
  const report = () => {
    if (!user?.tester) trackGuestEvent(TrackEvent.NewSubscription);
    if (!trial) return;
    void trackAmplitudeEvent('subscriptionsignupsuccess');
    trackGuestEvent(TrackEvent.StartTrial);
    reportTrial?.();
  };

  const sendRequest = async () => {
    // The card flow opens only for a user without a payment method. If no card gets saved, nothing
    // has been sent yet, so the press ends without DONE_FOR_GOOD.
    if (!userFillPayment(user) && !(await saveCard())) return undefined;
    // The mutation counts as done only when its answer holds startMembershipV2. The result can
    // also be a membership record, and that is what the next check looks into.
    const started = await changeOnce(
      async () => !!(await startMembership({ variables })).data?.startMembershipV2,
      // One that is none of the plan's stands beside it.
      ({ active, roamcardType }) => Boolean(active && roamcardType),
    );
    // Another one may have begun elsewhere.
    if (
      typeof started === 'object' &&
      (started.roamcardType !== plan.type || started.period !== variables.period)
    ) {
      // A membership of another tier or period isn't the one asked for, so goOn and report are
      // both passed over. A guest who wanted yearly Bronze and turns out to have a monthly one
      // ends here.
      (isInFront() ? openOverview : closeSignUp)(navigation);
      showFlashMessage({ type: 'generic', title: 'You already have a membership', description: '' });
      return DONE_FOR_GOOD;
    }
    if (isInFront()) goOn();
    else {
      // The guest does something else by now.
      closeSignUp(navigation);
      showFlashMessage({ type: 'success', title: congratulation(trial), description: '' });
    }
    // Reached whether or not the page is still in front, since the membership has started either
    // way.
    report();
    return DONE_FOR_GOOD;
  };

  return { sendRequest: () => void run(sendRequest), loading: busy, disabled };
};
