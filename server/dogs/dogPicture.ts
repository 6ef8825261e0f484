/**
 * Draws a dog as an SVG from a coat's two colours and ear shape, and packs it into a data address.
 * The number picks the backdrop by its remainder, so 7 takes the third of the five, and it should
 * be a whole number from 0 up.
 */
const BACKDROPS = ['#cfe6d6', '#f7dfb8', '#cfe0ef', '#f3cfc6', '#ddd3ec'];

const EARS = {
  up: 'M66 96L58 34Q84 38 98 66zM134 96l8-62q-26 4-40 32z',
  down: 'M70 62Q34 62 40 118q4 16 20 12 12-26 14-60zM130 62q36 0 30 56-4 16-20 12-12-26-14-60z',
};

export interface Coat {
  fur: string;
  /** Muzzle and chest. */
  light: string;
  ears: keyof typeof EARS;
}

/** A drawn dog as a picture address that needs no network; each number puts it before another backdrop. */
export const dogPicture = ({ fur, light, ears }: Coat, number: number) => {
  // Later shapes cover earlier ones: the ears come before the head, which hides where they join.
  const drawing = [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="600" height="600">',
    `<path fill="${BACKDROPS[number % BACKDROPS.length]}" d="M0 0h200v200H0z"/>`,
    `<path fill="${fur}" d="M48 200q4-58 52-58t52 58z"/>`,
    `<path fill="${light}" d="M82 200q0-36 18-50 18 14 18 50z"/>`,
    `<path fill="${fur}" d="${EARS[ears]}"/>`,
    `<ellipse fill="${fur}" stroke="#2b2320" stroke-opacity=".2" stroke-width="2" cx="100" cy="98" rx="42" ry="46"/>`,
    `<ellipse fill="${light}" cx="100" cy="120" rx="23" ry="20"/>`,
    '<g fill="#2b2320" stroke="#fff" stroke-opacity=".6"><circle cx="84" cy="92" r="5.5"/><circle cx="116" cy="92" r="5.5"/>',
    '<path d="M90 108h20q0 10-10 11-10-1-10-11z"/></g>',
    '<path fill="#e8837f" d="M93 127h14v10q-7 9-14 0z"/>',
    '<path fill="none" stroke="#2b2320" stroke-width="3" stroke-linecap="round" d="M100 118v7q-8 6-13 1m13-1q8 6 13 1"/>',
    '</svg>',
  ];
  // Without the encoding, the # of the first colour would end the address and start a fragment.
  return `data:image/svg+xml,${encodeURIComponent(drawing.join(''))}`;
};
