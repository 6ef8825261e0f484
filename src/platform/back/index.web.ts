import type { CatchBack, CatchEscape } from './types';

/*
 * A page can't stop a browser from going back. So while something lies over the page, the browser's history holds the
 * page twice, and going back leads from its copy to the page itself. The copy stays when the layer closes otherwise:
 * taking it out would take time, in which the app may have gone on. Instead the next page takes its place, or going
 * back passes over it. The navigation counts its own entries only, so it must not notice any of this.
 */

/** What lies over the page, the uppermost last. */
const layers: (() => void)[] = [];

const { history } = window;
const push = history.pushState.bind(history);
const replace = history.replaceState.bind(history);
const go = history.go.bind(history);

/** The navigation gives each entry an id, which a page and its copy share. */
let page = history.state?.id;
let isOnCopy = !!history.state?.isCopy;
let isOwnMove = false;
let isReturning = false;

/** Of the pages whose copy was given another address: their own entries still have the former one. */
const addresses = new Map<unknown, string | URL>();

const layCopy = () => {
  page = history.state?.id;
  push({ ...history.state, isCopy: true }, '');
  isOnCopy = true;
};

history.replaceState = (state, title, url) => {
  if (isOnCopy && url) addresses.set(state?.id, url);
  replace({ ...state, isCopy: isOnCopy }, title, url);
};

history.pushState = (state, title, url) => {
  const write = isOnCopy ? replace : push;
  write(state, title, url);
  page = state?.id;
  isOnCopy = false;
  // An alert may stay open while the app goes on beneath it.
  if (layers.length) layCopy();
};

history.go = (steps = 0) => {
  isOwnMove = true;
  go(isOnCopy && steps < 0 ? steps - 1 : steps);
};

const follow = (event: PopStateEvent) => {
  const isOtherPage = event.state?.id !== page;
  page = event.state?.id;
  isOnCopy = !!event.state?.isCopy;

  if (isOwnMove) {
    isOwnMove = false;
    if (layers.length) layCopy();
  } else if (isOtherPage) {
    const address = addresses.get(page);
    if (address) replace(event.state, '', address);
    // Also when the user picks an older page from the browser's list: nothing outlives its page.
    [...layers].reverse().forEach((close) => close());
  } else {
    event.stopImmediatePropagation();
    if (!isOnCopy) {
      isReturning = layers.length > 0;
      go(isReturning ? 1 : -1);
    } else if (isReturning) {
      isReturning = false;
      layers.at(-1)?.();
    }
  }
};

// Before the navigation, which listens too.
window.addEventListener('popstate', follow, { capture: true });

export const catchBack: CatchBack = (close) => {
  layers.push(close);
  if (!isOnCopy) layCopy();
  return () => void layers.splice(layers.indexOf(close), 1);
};

/** For a page that leads back within itself. */
export const catchPageBack = catchBack;

export const catchEscape: CatchEscape = (leave) => {
  const release = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') leave();
  };
  // A sheet or an alert over the screen keeps the key to itself before it gets here.
  window.addEventListener('keyup', release);
  return () => window.removeEventListener('keyup', release);
};
