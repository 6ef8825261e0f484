import { useEffect, useReducer } from 'react';
import { hostCanEditReview, type HostVisitStatus } from '@/data/rules/bookings/hostVisitStatus';

const HALF_A_MINUTE = 30_000;

/** Whether the host may still change the review. The right ends by itself, a few minutes after the writing. */
export const useCanEditReview = (
  status: HostVisitStatus | undefined,
  review?: { createdAt?: string | null },
) => {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  const canEdit = hostCanEditReview(review);
  const willEnd = canEdit && status === 'Past';
  useEffect(() => {
    if (!willEnd) return;
    const timer = setInterval(lookAgain, HALF_A_MINUTE);
    return () => clearInterval(timer);
  }, [willEnd]);
  return canEdit;
};
