import { useRef } from 'react';

/**
 * Keeps what a button of a sheet leads to until the sheet has gone: an iPhone opens nothing over one that is still
 * closing.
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
