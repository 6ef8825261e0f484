import { Enclosure } from '@/data/schema/enumerations';

interface Fence {
  enclosureType?: string | null;
  reviewsWithFencingCount?: number | null;
  /** The share of the guests who found it secure. */
  fencingPercentage?: number | null;
}

/** A fence is secure above this share. The warning before a booking has a limit of its own, which leaves 90 out. */
const DOUBTFUL_PERCENTAGE = 90;

/** Whether the page warns guests whose dogs escape. One or two doubts don't count. */
export const warnsEscapeArtists = ({ enclosureType, reviewsWithFencingCount, fencingPercentage }: Fence) =>
  enclosureType === Enclosure.FullyFenced &&
  (reviewsWithFencingCount ?? 0) >= 3 &&
  fencingPercentage != null &&
  fencingPercentage <= DOUBTFUL_PERCENTAGE;

/** What the guests say of a fence: the share that found it secure, or the share that did not. */
export const fenceVerdict = ({ enclosureType, reviewsWithFencingCount, fencingPercentage }: Fence) => {
  if (enclosureType !== Enclosure.FullyFenced || !reviewsWithFencingCount || fencingPercentage == null)
    return undefined;
  const secure = fencingPercentage > DOUBTFUL_PERCENTAGE;
  return { secure, percentage: secure ? fencingPercentage : 100 - fencingPercentage };
};
