// In points.
export const CARD_MARGINS = 16;
export const CARD_BOTTOM = 32;

/** Scroll height that forms keep free for the keyboard. */
export const AVG_KEYBOARD_HEIGHT = 120;
