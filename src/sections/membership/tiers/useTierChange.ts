import { TrackEvent } from '@/data/analytics/events';
import { trackHostEvent } from '@/data/analytics/personEvents';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { refetch } from '@/data/client/refetch';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import { type Membership, useUpdateMembership } from '@/data/operations/memberships/memberships';
import { READ_AGAIN } from '@/data/operations/readAgain';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { usePayingButton } from '@/sections/booking/paying/usePayingButton';
import { isTrial, planId } from '../plans';
import { useChangeOnce } from '../useChangeOnce';
import { isChanged } from './tierChange';

/** The server's records follow its answer by a moment. */
const SETTLING_TIME = 2000;

/** The buttons that send another tier or turn the renewal on again: one change for an open sheet. */
export const useTierChange = (
  membership: Membership,
  /** What the sheet says that it costs; none while the sheet goes. */
  price: string | undefined,
  close: (changed: Membership) => void,
) => {
  const { updateMembership } = useUpdateMembership();
  const changeOnce = useChangeOnce();
  const { busy, run, disabled } = usePayingButton(price);

  const updateSubscription = (plan: RoamcardPlan) =>
    run(async () => {
      const { id } = membership;
      const changed = await changeOnce(
        async () => {
          const variables = { id, active: true, roamcardType: planId(plan) };
          const { data } = await updateMembership({ variables });
          return data?.updateMembership;
        },
        (one) => one.id === id && isChanged(one, plan, membership),
      );
      await new Promise((resolve) => setTimeout(resolve, SETTLING_TIME));
      void refetch(READ_AGAIN.membership);
      close(changed);
      void trackAmplitudeEvent('guesteditsubscriptionsuccess');
      if (isTrial(membership)) trackHostEvent(TrackEvent.PaidMembership);
      return DONE_FOR_GOOD;
    });

  return { updateSubscription, busy, disabled };
};
