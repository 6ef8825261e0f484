interface RatedSpot {
  top?: boolean | null;
  risingStar?: boolean | null;
  repeatScore?: number | null;
  guestNumber?: number | null;
}

/** How close a spot is to the badge of the top spots. */
export const getSpotStatus = ({ top, risingStar, repeatScore, guestNumber }: RatedSpot) => {
  if (top) return 'top';
  if (risingStar) return 'rising';
  return (repeatScore ?? 0) >= 1.2 || (guestNumber ?? 0) >= 5 ? 'popular' : undefined;
};
