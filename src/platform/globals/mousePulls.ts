/*
 * A mouse pulls what a finger swipes: rows of cards, photos, chips. What is long has its wheel, and a text that can be
 * selected is selected.
 */

/** In pixels: so far a mouse slips while it presses. */
const SLIP = 5;

/** What is let go goes on as far as it would have come in this time, in milliseconds. */
const GLIDE = 200;

const canMove = (element: Element, distance: number) => {
  const { scrollLeft, scrollWidth, clientWidth } = element;
  const room = distance > 0 ? scrollLeft : scrollWidth - clientWidth - scrollLeft;
  return room >= 1 && ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);
};

/** A strip that stands at its end leaves the pull to the one around it, as it does for a finger. */
const findStrip = (element: HTMLElement | null, distance: number): HTMLElement | null =>
  !element || canMove(element, distance) ? element : findStrip(element.parentElement, distance);

const needsMouse = (element: Element) =>
  element.matches('input, textarea, select') ||
  (!!element.closest('[dir=auto]') && getComputedStyle(element).userSelect !== 'none');

const refuse = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

type Listener = (event: PointerEvent) => void;

/** Follows the mouse until its button is let go, or the returned function is called. */
const whileHeld = (follow: Listener, letGo?: Listener) => {
  const held = new AbortController();
  const end = (event: PointerEvent) => {
    held.abort();
    letGo?.(event);
  };
  // A release that goes to a menu isn't heard.
  window.addEventListener('pointermove', (event) => (event.buttons ? follow : end)(event), held);
  window.addEventListener('pointerup', end, held);
  window.addEventListener('pointercancel', end, held);
  return () => held.abort();
};

let pulled: HTMLElement | undefined;

/** Brings a strip to that place, slower and slower, until it is pulled again. */
const glide = (strip: HTMLElement, to: number, from = strip.scrollLeft) => {
  if (pulled === strip) return;
  const isThere = Math.abs(to - from) < 1;
  strip.scrollLeft = isThere ? to : from;
  if (isThere) strip.style.scrollSnapType = '';
  else requestAnimationFrame(() => glide(strip, to, from + (to - from) / 6));
};

const pull = (strip: HTMLElement, start: PointerEvent) => {
  const { scrollLeft, clientWidth, style } = strip;
  style.scrollSnapType = '';
  const isPaged = getComputedStyle(strip).scrollSnapType !== 'none';
  // Else it moves from page to page only.
  style.scrollSnapType = 'none';
  pulled = strip;
  let last = start;
  let speed = 0;

  const follow = (event: PointerEvent) => {
    // Two reports may come at the same time.
    speed = (last.clientX - event.clientX) / Math.max(event.timeStamp - last.timeStamp, 8);
    last = event;
    strip.scrollLeft = scrollLeft + start.clientX - event.clientX;
    getSelection()?.empty();
  };
  const letGo = ({ timeStamp }: PointerEvent) => {
    pulled = undefined;
    const isAtRest = timeStamp - last.timeStamp > 50;
    const left = strip.scrollLeft + (isAtRest ? 0 : speed * GLIDE);
    const page = Math.round(scrollLeft / clientWidth);
    const nextPage = Math.max(page - 1, Math.min(page + 1, Math.round(left / clientWidth)));
    glide(strip, isPaged ? nextPage * clientWidth : left);
    // It doesn't press what it started on.
    window.addEventListener('click', refuse, { capture: true });
    setTimeout(() => window.removeEventListener('click', refuse, { capture: true }));
  };
  whileHeld(follow, letGo);
};

const beginPress = (press: PointerEvent) => {
  const target = press.target as HTMLElement;
  if (press.pointerType !== 'mouse' || press.button || needsMouse(target)) return;
  const stop = whileHeld((event) => {
    const [x, y] = [event.clientX - press.clientX, event.clientY - press.clientY];
    if (Math.hypot(x, y) < SLIP) return;
    stop();
    const strip = Math.abs(x) > Math.abs(y) && findStrip(target, x);
    if (strip) pull(strip, event);
  });
};

window.addEventListener('pointerdown', beginPress);

export {};
