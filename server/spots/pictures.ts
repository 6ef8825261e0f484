/**
 * Draws a landscape as SVG text and returns it as a data address. The function picture makes a
 * number generator from the seed, lays down sky and sun, and lets the scene's entry in GROUNDS add
 * its layers out of slopes, firs and strokes. Later layers cover earlier ones. All of them draw on
 * the same generator, so an added or moved call of next changes every shape after it.
 */
export type Scene = 'meadow' | 'wood' | 'beach' | 'water' | 'hall';

/** Numbers from 0 up to 1, the same ones for the same seed. */
const numbers = (seed: number) => {
  // A state of 0 would stay 0 for good; adding 17 gives seed 0 a start.
  let state = seed * 7919 + 17;
  return () => {
    // The remainder is below the divisor, so the result stays under 1 and the next product, at
    // most about 3.6e13, is still exact.
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
};

/**
 * A hill over the left half and its mirrored dip over the right, filled down to the bottom edge at
 * 320. A negative swing puts the dip first, and 0 gives level ground.
 */
const slope = (color: string, top: number, swing: number) =>
  `<path fill='${color}' d='M0 ${top}q120 ${-swing} 240 0t240 0V320H0Z'/>`;

const firs = (color: string, count: number, foot: number, height: number, next: () => number) => {
  const trees = Array.from({ length: count }, (_, i) => {
    const tall = Math.round(height * (0.7 + next() * 0.5));
    // Each tree has its own slice of the width, 120 for 4 trees, and stands somewhere within it,
    // so the trees spread over the whole picture.
    const x = Math.round(((i + next()) * 480) / count);
    return `M${x} ${foot - tall}l${Math.round(tall / 4)} ${tall}h${-2 * Math.round(tall / 4)}Z`;
  });
  return `<path fill='${color}' d='${trees.join('')}'/>`;
};

/** Short strokes strewn over the ground: flowers, ripples, pebbles. */
const strokes = (color: string, length: number, top: number, next: () => number) => {
  // With a length of 0 the round line ends still paint a dot, which is how flowers and pebbles are
  // made.
  const marks = Array.from(
    { length: 22 },
    () => `M${Math.round(next() * 480)} ${Math.round(top + next() * (310 - top))}h${length}`,
  );
  return `<path stroke='${color}' stroke-width='5' stroke-linecap='round' d='${marks.join('')}'/>`;
};

const SKIES = ['#bfe3f2', '#d9ecf7', '#fbe3c8', '#cfe8e4'];

const GROUNDS: Record<Scene, (next: () => number) => string> = {
  meadow: (next) =>
    slope('#a9cf8e', 170, 50 * next()) +
    firs('#5f9a62', 7, 185, 45, next) +
    slope('#7dbb62', 200, -40 * next()) +
    strokes('#fdf3b0', 0, 225, next) +
    strokes('#f4a7b9', 0, 235, next),
  wood: (next) =>
    firs('#8fb99a', 13, 215, 130, next) +
    slope('#5c9270', 212, 0) +
    firs('#5c9270', 9, 250, 170, next) +
    slope('#3f7a55', 245, 20 * next()) +
    firs('#2d5f43', 4, 300, 210, next) +
    `<path fill='#d8b98a' d='M${150 + Math.round(next() * 150)} 320q10-50 40-75h12q-10 30 30 75Z'/>`,
  beach: (next) =>
    `<path fill='#5fb3c9' d='M0 165h480v155H0Z'/>` +
    strokes('#a8dbe6', 30, 175, next) +
    slope('#f1dcab', 235, 40 * next()) +
    strokes('#d9bd83', 0, 260, next),
  water: (next) =>
    slope('#8dbd9b', 150, 60 * next()) +
    firs('#4d8a68', 12, 190, 60, next) +
    `<path fill='#4f9fbd' d='M0 188h480v132H0Z'/>` +
    strokes('#9bd0e0', 46, 205, next) +
    `<path fill='#b58a5c' d='M${60 + Math.round(next() * 260)} 320l20-70h45l35 70Z'/>`,
  // The wall fills the whole view and so hides the sky and the sun.
  hall: (next) =>
    `<path fill='#f0e6d8' d='M0 0h480v320H0Z'/><path fill='#bfe0ee' d='M40 50h110v90H40ZM185 50h110v90H185ZM330 50h110v90H330Z'/>` +
    `<path fill='#c98f5f' d='M0 215h480v105H0Z'/>` +
    `<circle cx='${90 + Math.round(next() * 120)}' cy='205' r='42' fill='none' stroke='#e4655c' stroke-width='10'/>` +
    `<path fill='#4f9f8a' d='M${270 + Math.round(next() * 60)} 260l60-60h50l60 60Z'/>`,
};

/** A drawn photo as a data address, so that no picture needs the network. */
export const picture = (scene: Scene, seed: number) => {
  const next = numbers(seed);
  // Taken from the seed itself, so seeds in a row differ in sky. The seed must be a whole number
  // from 0 up, or there is no such entry.
  const sky = SKIES[seed % SKIES.length];
  const sun = Math.round(60 + next() * 360);
  const svg =
    `<svg xmlns='http://www.w3.org/2000/svg' width='960' height='640' viewBox='0 0 480 320'>` +
    `<path fill='${sky}' d='M0 0h480v320H0Z'/><circle cx='${sun}' cy='65' r='30' fill='#fff6d5'/>` +
    `${GROUNDS[scene](next)}</svg>`;
  // A bare # would begin the address's fragment and cut the drawing off at its first colour, so it
  // becomes %23.
  return `data:image/svg+xml,${svg.replace(/[#<>]/g, encodeURIComponent)}`;
};
