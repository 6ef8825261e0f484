import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';

interface SignUpStart {
  createdFrom?: CreatedFrom;
  source?: CreatedFromMembership;
  spot?: { globalRequiredRoamcard?: boolean | null };
  /** The guest's test group books with a membership only. */
  required: boolean;
}

/** The label of the way past the sign-up; none for guests who have to become members. */
export const skipText = ({ createdFrom, source, spot, required }: SignUpStart) => {
  const isSpotFree = Boolean(spot && !spot.globalRequiredRoamcard);
  const canSkip =
    createdFrom === CreatedFrom.HomelpApp ||
    (source === CreatedFromMembership.AppCheckout && (!required || isSpotFree));
  if (!canSkip) return undefined;
  return required && isSpotFree ? 'Skip (limited time)' : 'Skip';
};
