/**
 * Draws a small SVG face from a number alone and returns it as a data address, taking each colour
 * from its palette by remainder and the hair shape from whether the number is odd or even.
 */
const BACKDROPS = ['#dcebdd', '#f6e3c5', '#d9e6f2', '#f2d9d5', '#e6dff0', '#e8ead2'];
const SKINS = ['#f1c9a5', '#8d5a3b', '#d9a273', '#5f3b26', '#e8b48c'];
const HAIRS = ['#2b2320', '#7a4a24', '#c9a15a', '#8f8f8f'];
const SHIRTS = ['#2d6a4f', '#bc6c25', '#33658a', '#9a3b3b', '#5b4b8a', '#3d405b', '#c58b2a'];

/** A drawn face as a picture address that needs no network; a person's number always gives the same one. */
export const portrait = (number: number) => {
  // Number 7 gets backdrop 7 % 6 = 1. Hair passes step 2, floor(7 / 2) % 4 = 3, so that both hair
  // shapes can have all four colours.
  const pick = (colours: string[], step = 1) => colours[Math.floor(number / step) % colours.length];
  const hair =
    number % 2
      ? 'M27 74V43a23 23 0 0 1 46 0v31h-9V47q-14-2-20-11-3 8-8 11v27z'
      : 'M30 46a20 21 0 0 1 40 0q-8-1-12-8-10 8-28 8z';
  const drawing = [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="200" height="200">',
    `<path fill="${pick(BACKDROPS)}" d="M0 0h100v100H0z"/>`,
    `<path fill="${pick(SHIRTS)}" d="M14 100q3-26 36-26t36 26z"/>`,
    `<path fill="${pick(SKINS)}" d="M43 62h14v14q-7 6-14 0z"/>`,
    `<ellipse fill="${pick(SKINS)}" cx="50" cy="48" rx="18" ry="21"/>`,
    `<path fill="${pick(HAIRS, 2)}" d="${hair}"/>`,
    '<path fill="none" stroke="#3a2a22" stroke-width="2" stroke-linecap="round" d="M43 49v1m14-1v1m-13 8q6 5 12 0"/>',
    '</svg>',
  ];
  // Encoding is needed because a bare # would begin a fragment.
  return `data:image/svg+xml,${encodeURIComponent(drawing.join(''))}`;
};
