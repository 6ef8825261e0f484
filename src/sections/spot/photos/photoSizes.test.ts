/*
 * Checks the size arithmetic for photos against a screen of 390 by 700.
 */
import { getImageSize, reviewPictureHeight, type Size } from './photoSizes';

const size = (width: number, height: number): Size => ({ width, height });
const SCREEN = size(390, 700);

// The high one is bound by its height: the smallest of 1, 390/780 and 700/2800 is 0.25, hence 195
// by 700.
test.each([
  ['wide', size(780, 400), size(390, 200)],
  ['high', size(780, 2800), size(195, 700)],
  ['small', size(100, 50), size(100, 50)],
  ['unknown', undefined, { width: '100%', height: '100%' }],
])('a %s photo fits into the screen', (_, photo, fitted) => {
  expect(getImageSize(photo, SCREEN)).toEqual(fitted);
});

// The wide portrait is 45 wider than the screen and loses as much height: 580 - 45 = 535.
test.each([
  ['landscape', size(870, 580), 290],
  ['wide portrait', size(435, 580), 535],
  ['narrow portrait', size(300, 400), 400],
])('a %s of a review has its height', (_, picture, height) => {
  expect(reviewPictureHeight(picture, SCREEN.width)).toBe(height);
});
