interface PublishedSpot {
  live?: boolean | null;
  publishedAt?: string | null;
}

const publicationOf = ({ publishedAt }: PublishedSpot) => new Date(publishedAt ?? 0).getTime();

/** Live spots before the others, of each the latest first. */
export const liveSpotsFirst = <Spot extends PublishedSpot>(spots: readonly Spot[]) =>
  [...spots].sort(
    (one, other) =>
      Number(other.live ?? false) - Number(one.live ?? false) || publicationOf(other) - publicationOf(one),
  );
