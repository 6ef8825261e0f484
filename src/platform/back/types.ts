/**
 * Lets the browser's back button close what lies over the page, the uppermost first, and nothing else. The returned
 * function ends that.
 */
export type CatchBack = (close: () => void) => () => void;

/** Lets Escape leave the screen in front, as the phone's back button does by itself. The returned function ends that. */
export type CatchEscape = (leave: () => void) => () => void;
