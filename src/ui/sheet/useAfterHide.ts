import { useRef } from 'react';

/**
 * Keeps what a button of a sheet leads to until the sheet has gone. The next sheet waits by itself; flash messages, the
 * phone's own sheets and the focus don't.
 */
export const useAfterHide = () => {
  const next = useRef<() => void>(undefined);
  return {
    afterHide: (action?: () => void) => {
      next.current = action;
    },
    onModalHide: () => {
      const action = next.current;
      next.current = undefined;
      action?.();
    },
  };
};
