import { checklistConditions } from './spotChecklist';

// Each place has its own idea of which spot of a host comes first.

interface HostSpot {
  live?: boolean | null;
  publishedAt?: string | null;
}

const publicationOf = ({ publishedAt }: HostSpot) => new Date(publishedAt ?? 0).getTime();

/** For the host's list and settings: live spots first, then the latest. */
export const liveSpotsFirst = <Spot extends HostSpot>(publishedSpots: readonly Spot[]) =>
  [...publishedSpots].sort(
    (one, other) =>
      Number(other.live ?? false) - Number(one.live ?? false) || publicationOf(other) - publicationOf(one),
  );

/** For marketing: the latest live spot, or the latest when none is live. */
export const featuredSpot = <Spot extends HostSpot>(spots: readonly Spot[]) => {
  const latestFirst = spots
    .filter(({ publishedAt }) => publishedAt)
    .sort((one, other) => publicationOf(other) - publicationOf(one));
  return latestFirst.find(({ live }) => live) ?? latestFirst[0];
};

/** For the checklist: the first in the server's order that has something left to do. */
export const spotNeedingWork = <Spot extends NonNullable<Parameters<typeof checklistConditions>[0]>>(
  publishedSpots: readonly Spot[],
  user: Parameters<typeof checklistConditions>[1],
) => publishedSpots.find((spot) => checklistConditions(spot, user));
