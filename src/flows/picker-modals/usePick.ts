import { useRef } from 'react';
import { useNamedSheet } from '../named-modals/useNamedSheet';

/** A sheet to pick in. The opener gets the pick when the sheet has gone, so that it can open the next one. */
export const usePick = <Item>(onPick: (item: Item) => void, onModalHide: () => void) => {
  const picked = useRef<{ item: Item }>(undefined);

  const sheet = useNamedSheet(() => {
    onModalHide();
    if (picked.current) onPick(picked.current.item);
  });

  return {
    sheet,
    pick: (item: Item) => {
      picked.current = { item };
      sheet.onClose();
    },
  };
};
