import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';

/*
 * An iPhone never shows a sheet or a menu while another one lies over the same page, open or closing. So they come one
 * after the other, on all devices.
 */

/** What wants to lie over the same page, in its order. */
type Turns = Set<() => void>;

const overScreens: Turns = new Set();

/** A layer has turns of its own for those that are drawn inside it. */
export const TurnsContext = createContext(overScreens);

const takeTurn = (turns: Turns, begin: () => void) => {
  turns.add(begin);
  if (turns.size === 1) begin();
  return () => {
    const [current] = turns;
    turns.delete(begin);
    const [next] = turns;
    if (current === begin) next?.();
  };
};

/** Runs `begin` when a layer may show: all that came before it have gone. Its turn ends when it isn't there any more. */
export const useTurn = (isThere: boolean, begin: () => void) => {
  const turns = useContext(TurnsContext);
  const beginNow = useEffectEvent(begin);
  useEffect(() => (isThere ? takeTurn(turns, () => beginNow()) : undefined), [isThere, turns]);
};

type Hide = (isHidden: boolean) => void;

const sheets = new Set<Hide>();
let hidden: Hide[] = [];

/** Whether a sheet has to make way for a sign-in, after which its person goes on with it. */
export const useIsHidden = (present: boolean) => {
  const [isHidden, setHidden] = useState(false);
  useEffect(() => {
    if (!present) return;
    sheets.add(setHidden);
    return () => {
      sheets.delete(setHidden);
      setHidden(false);
    };
  }, [present]);
  return isHidden;
};

export const showSheets = () => {
  hidden.forEach((hide) => hide(false));
  hidden = [];
};

/** The uppermost last. */
const openLayers: { close: () => void; canHide: boolean }[] = [];

/** Lets an open layer be closed by a page that has to show. The returned function ends that. */
export const closeForPages = (close: () => void, canHide = false) => {
  const layer = { close, canHide };
  openLayers.push(layer);
  return () => void openLayers.splice(openLayers.indexOf(layer), 1);
};

/**
 * For a page that has to show whatever lies over the one before. It waits until that has gone: a sheet that pays or
 * saves stays until its owner has told what came of it.
 */
export const closeLayers = (layers = openLayers) => {
  [...layers].reverse().forEach(({ close }) => close());
  let end = (): void => undefined;
  return new Promise<void>((begin) => {
    end = takeTurn(overScreens, begin);
  }).then(() => end());
};

/** The same for a sign-in: sheets, also those at work, only hide until `showSheets`, and keep what was typed. */
export const hideLayers = () => {
  hidden = [...sheets];
  hidden.forEach((hide) => hide(true));
  return closeLayers(openLayers.filter(({ canHide }) => !canHide));
};
