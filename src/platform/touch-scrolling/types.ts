/** Keeps a finger that moves from scrolling the page, until the returned function is called. */
export type HoldScrolling = () => () => void;
