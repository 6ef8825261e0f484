import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';

/*
 * An iPhone never shows a sheet or a menu while another one lies over the same page, open or closing. So they come one
 * after the other, on all devices.
 */

/** What wants to lie over the same page, in its order. */
type Turns = (() => void)[];

const overScreens: Turns = [];

/** A layer has turns of its own for those that are drawn inside it. */
export const TurnsContext = createContext(overScreens);

const takeTurn = (turns: Turns, begin: () => void, place = turns.length) => {
  turns.splice(place, 0, begin);
  if (turns[0] === begin) begin();
  return () => {
    const [current] = turns;
    turns.splice(turns.indexOf(begin), 1);
    if (current === begin) turns[0]?.();
  };
};

/** Whether a layer may show: all that came before it have gone. Its turn ends when it isn't there any more. */
export const useTurn = (isThere: boolean) => {
  const turns = useContext(TurnsContext);
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isThere) return;
    const end = takeTurn(turns, () => setHasTurn(true));
    return () => {
      setHasTurn(false);
      end();
    };
  }, [isThere, turns]);
  return hasTurn;
};

export type Hide = (isHidden: boolean) => void;

interface Layer {
  close: () => void;
  /** Of a sheet, which can also make way for a while. */
  hide?: Hide;
}

/** The uppermost last. */
const layers: Layer[] = [];

/** Lets a page that has to show close a layer or, for a sign-in, hide it. */
export const useLayer = (isThere: boolean, close: () => void, hide?: Hide) => {
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!isThere) return;
    const layer = { close: () => closeNow(), hide };
    layers.push(layer);
    return () => {
      layers.splice(layers.indexOf(layer), 1);
      hide?.(false);
    };
  }, [isThere, hide]);
};

const showInTurn = (showPage: () => void, place?: number) => {
  let end = (): void => undefined;
  return new Promise<void>((begin) => {
    end = takeTurn(overScreens, begin, place);
  })
    .then(showPage)
    .finally(() => {
      // By then the sheets that wait have heard which page is in front.
      setTimeout(end);
    });
};

/** The pages that wait, in their order. */
const pages: (() => void)[] = [];

/**
 * Shows a page whatever lies over the one before. It waits until that has gone: a sheet that pays or saves stays until
 * its owner has told what came of it.
 */
export const closeLayers = (showPage: () => void) => {
  [...layers].reverse().forEach(({ close }) => close());
  pages.push(showPage);
  // Before the sheets that nobody has seen yet.
  return showInTurn(() => pages.shift()?.(), 1);
};

/** The same for a sign-in: sheets, also those at work, only hide until `showSheets`, and keep what was typed. */
export const hideLayers = (showPage: () => void) => {
  [...layers].reverse().forEach(({ close, hide }) => (hide ? hide(true) : close()));
  return showInTurn(showPage);
};

export const showSheets = () => layers.forEach(({ hide }) => hide?.(false));
