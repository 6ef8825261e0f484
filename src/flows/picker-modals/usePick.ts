import { useRef, useState } from 'react';

/** A sheet to pick in. The opener gets the pick when the sheet has gone, so that it can open the next one. */
export const usePick = <Item>(onPick: (item: Item) => void, onModalHide: () => void) => {
  const [present, setPresent] = useState(true);
  const picked = useRef<{ item: Item }>(undefined);

  return {
    pick: (item: Item) => {
      picked.current = { item };
      setPresent(false);
    },
    sheet: {
      present,
      onClose: () => setPresent(false),
      onModalHide: () => {
        onModalHide();
        if (picked.current) onPick(picked.current.item);
      },
    },
  };
};
