type Count = number | null | undefined;

/** The length that the times are first shown for. */
export const firstLength = (chosen: Count, minimumLength: Count) => chosen || Math.max(1, minimumLength ?? 1);

/** The number of dogs to start from. `stored` is what the last checkout on this device had. */
export const firstDogsCount = (given: Count, lastBooked: Count, maximumDogsAllowed: Count, stored: Count) => {
  if (given) return given;
  const count = (maximumDogsAllowed && lastBooked) || stored || 1;
  return Math.min(count, maximumDogsAllowed || count);
};
