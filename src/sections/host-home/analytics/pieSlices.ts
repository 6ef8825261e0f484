const COLORS = ['#52B8B7', '#3E98E5', '#F65A7A', '#F89542', '#FBC656', '#C2C4C8', '#8A5CFB'] as const;

/** By position; a longer list begins again. */
export const sliceColor = (index: number) => COLORS[index % COLORS.length]!;

/** A point on a circle around the origin; the turn begins at the top and goes clockwise, 1 being all the way round. */
export const onCircle = (turn: number, radius: number) => {
  const angle = turn * 2 * Math.PI;
  return { x: Math.sin(angle) * radius, y: -Math.cos(angle) * radius };
};

/** The outline of a slice. An arc that ended where it began would be none, so a whole pie lacks a hair. */
export const slicePath = (from: number, to: number, radius: number) => {
  const end = Math.min(to, from + 0.9999);
  const [start, stop] = [onCircle(from, radius), onCircle(end, radius)];
  return `M0 0L${start.x} ${start.y}A${radius} ${radius} 0 ${end - from > 0.5 ? 1 : 0} 1 ${stop.x} ${stop.y}Z`;
};

/** Where each slice begins and ends, in turns of the pie. */
export const pieSlices = (counts: readonly number[]) => {
  const total = counts.reduce((sum, count) => sum + count, 0);
  let end = 0;
  const slices = counts.map((count) => {
    const from = end;
    end += total ? count / total : 0;
    return { from, to: end };
  });
  return { total, slices };
};
