/*
 * Formats the day on which a review was submitted, briefly for review cards and in full for
 * comments.
 */
import { dayjs } from '@/data/rules/dayjs';

interface Submitted {
  submittedAt?: string | null;
}

const withYear = 'MMM D, YYYY';

/** A date of this year stands without it. */
export const formatDateReviewCard = ({ submittedAt }: Submitted, now = dayjs()) => {
  // Day.js takes undefined as the present moment but null as an invalid date, hence the
  // conversion.
  const date = dayjs(submittedAt ?? undefined);
  return date.format(date.isSame(now, 'year') ? 'MMM D' : withYear);
};

export const formatDateCommentCard = ({ submittedAt }: Submitted) =>
  dayjs(submittedAt ?? undefined).format(withYear);
