import { useEffect, useState } from 'react';

/*
 * When something in sight comes, comes back, leaves or moves, the next press may be meant for what stood there before.
 * So presses wait for a moment: longer where the last one was, which they may repeat, than anywhere else.
 */

/** In milliseconds: elsewhere, and where the last press was. Impatient people press again after 300 to 900. */
const WAITS = {
  /** Whoever writes isn't pressing again. */
  typing: [0, 0],
  /** "Back", "Close" and what is pressed several times in a row. */
  inARow: [0, 300],
  usual: [300, 600],
  /** What pays, deletes or saves. */
  forGood: [600, 1000],
} as const;

export type Press = keyof typeof WAITS;

export interface Place {
  x: number;
  y: number;
}

/** In pixels: a finger that comes back to a place hits it as exactly as this. */
const FINGER = 40;

const isNear = (one: Place, other: Place) => Math.hypot(one.x - other.x, one.y - other.y) < FINGER;

/** In milliseconds: who still presses so long after a change means what they see. */
const LONGEST_WAIT = 2000;

let changedAt = -Infinity;
/** Since the last change, or a repeated press that came too early after it. */
let restsFrom = -Infinity;
/** Of the last press that counted. */
let last: Place = { x: NaN, y: NaN };
let begun = { place: last, isEarly: false, isRepeat: false };

const rest = () => {
  restsFrom = performance.now();
  // The clicks of a journey wait too.
  performance.mark('change');
};

/** Something has changed under the finger. */
export const startWaits = () => {
  rest();
  changedAt = restsFrom;
};

/** Whether a press that begins now comes too early. */
export const beginPress = (press: Press, place: Place) => {
  const isRepeat = isNear(place, last);
  const [elsewhere, again] = WAITS[press];
  const now = performance.now();
  const isResting = isRepeat ? now - restsFrom < again : now - changedAt < elsewhere;
  const isEarly = isResting && now - changedAt < LONGEST_WAIT;
  begun = { place, isEarly, isRepeat: isRepeat && press !== 'inARow' };
  return isEarly;
};

/** A finger that has moved on didn't press. One that goes on repeating a press has to rest first. */
export const endPress = (place: Place) => {
  if (!isNear(place, begun.place)) return;
  if (!begun.isEarly) last = place;
  else if (begun.isRepeat) rest();
};

/** Whether that value has just changed: the button that pays or deletes what it says looks disabled meanwhile. */
export const useIsNew = (value: unknown) => {
  const [known, setKnown] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(value), WAITS.forGood[0]);
    return () => clearTimeout(timer);
  }, [value]);
  return value !== known;
};
