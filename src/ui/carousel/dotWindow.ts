export const VISIBLE_DOTS = 11;

/** A long row of dots shows as many as fit around the active one. Those at its ends are smaller where it goes on. */
export const dotWindow = (count: number, active: number) => {
  const first = Math.max(0, Math.min(active - 5, count - VISIBLE_DOTS));
  const last = first + VISIBLE_DOTS - 1;
  const moreBefore = active > 5;
  const moreAfter = count - active > 5;
  const scaleOf = (dot: number) => {
    if (count < VISIBLE_DOTS) return 1;
    if ((moreBefore && dot === first) || (moreAfter && dot >= last)) return 0.75;
    if ((moreBefore && dot === first + 1) || (moreAfter && dot === last - 1)) return 0.8;
    return 1;
  };
  return { first, scales: Array.from({ length: count }, (_, dot) => scaleOf(dot)) };
};
