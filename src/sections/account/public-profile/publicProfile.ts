import pluralize from 'pluralize';

interface Spot {
  live?: boolean | null;
}

interface VisitedSpot {
  visitsCount?: number | null;
}

export const liveSpots = <Item extends Spot>(spots?: readonly Item[] | null) =>
  (spots ?? []).filter(({ live }) => live);

/** The first three that somebody has been to three times or more. */
export const mostVisitedSpots = <Item extends VisitedSpot>(spots?: readonly Item[] | null) =>
  (spots ?? []).filter(({ visitsCount }) => (visitsCount ?? 0) >= 3).slice(0, 3);

export type ReviewsTab = 'fromGuests' | 'fromHosts';

interface ReviewCounts {
  /** Written by hosts. */
  reviewsCount?: number | null;
  /** Written by guests. */
  reviewsFromGuestsCount?: number | null;
}

/** How the reviews of a person are shown; nothing when there are none. */
export const reviewsView = (
  { reviewsCount, reviewsFromGuestsCount }: ReviewCounts,
  fromMessages = false,
): { title: string; hasTabs: boolean; firstTab: ReviewsTab } | undefined => {
  const fromHosts = reviewsCount ?? 0;
  const fromGuests = reviewsFromGuestsCount ?? 0;
  if (!fromHosts && !fromGuests) return undefined;
  const firstTab = fromHosts && (!fromGuests || fromMessages) ? 'fromHosts' : 'fromGuests';
  if (fromHosts && fromGuests) return { title: 'Reviews', hasTabs: true, firstTab };
  const count = fromHosts || fromGuests;
  const title = `${pluralize('Review', count)} from ${pluralize(fromHosts ? 'host' : 'guest', count)}`;
  return { title, hasTabs: false, firstTab };
};
