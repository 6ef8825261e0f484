// These run on the animation thread.

/** A card that is let go of farther out than this is answered. */
const FAR_ENOUGH = 120;

/** Where a card is out of sight. */
export const OUT = 600;

/** Where a card goes that was let go of at that distance to the right, or to the left of 0: out, or back. */
export const restingPlace = (distance: number) => {
  'worklet';
  if (distance > FAR_ENOUGH) return OUT;
  return distance < -FAR_ENOUGH ? -OUT : 0;
};

/**
 * The look of the button that a drag leads to, by its distance: it grows and moves towards the middle. At 0 it is at
 * rest; away from it, it hides.
 */
export const buttonLook = (distance: number) => {
  'worklet';
  const pull = Math.max(0, distance);
  return {
    width: Math.min(64 + pull, 108),
    iconSize: Math.min(24 + pull / 2, 40),
    margin: Math.min(pull, 200),
    opacity: distance < 0 ? 0 : 1,
  };
};
