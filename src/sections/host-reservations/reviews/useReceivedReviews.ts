import { useEffect, useEffectEvent } from 'react';
import { useMarkAsReceived } from '@/data/operations/reviews/hostReviews';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';

/**
 * Tells the server which reviews the host has seen, that long after they arrived. Those that were on the screen only
 * for a moment count too, so nothing calls it off.
 */
export const useReceivedReviews = (
  reviews: readonly { id: string; received?: boolean | null }[],
  delay: number,
) => {
  const { reviewMark } = useMarkAsReceived();
  const mark = useEffectEvent(() => {
    const ids = reviews.filter(({ received }) => !received).map(({ id }) => id);
    if (!ids.length) return;
    const send = () => void reviewMark({ variables: { ids } }).catch(showErrorDevEnv);
    if (delay) setTimeout(send, delay);
    else send();
  });
  useEffect(() => mark(), [reviews]);
};
