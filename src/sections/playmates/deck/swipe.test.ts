/*
 * Checks where a card comes to rest and how its button looks, mostly around the limits: at 120 a
 * card still goes back, at 121 it goes out.
 */
import { buttonLook, restingPlace } from './swipe';

test.each([
  [0, 0],
  [120, 0],
  [121, 600],
  [-120, 0],
  [-121, -600],
])('a card let go of at %i goes to %i', (distance, place) => expect(restingPlace(distance)).toBe(place));

// At 32 the icon has reached its 40 (24 + 16), while the width grows on until 44 (64 + 44 = 108).
test.each([
  [0, { width: 64, iconSize: 24, margin: 0, opacity: 1 }],
  [32, { width: 96, iconSize: 40, margin: 32, opacity: 1 }],
  [44, { width: 108, iconSize: 40, margin: 44, opacity: 1 }],
  [250, { width: 108, iconSize: 40, margin: 200, opacity: 1 }],
  [-1, { width: 64, iconSize: 24, margin: 0, opacity: 0 }],
])('a drag by %i draws its button as %j', (distance, look) => expect(buttonLook(distance)).toEqual(look));
