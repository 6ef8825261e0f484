import { useState } from 'react';

/** A sheet that stands open from the start. It closes itself, and its place is free once it has gone. */
export const useNamedSheet = (onModalHide: () => void) => {
  const [present, setPresent] = useState(true);
  return { present, onClose: () => setPresent(false), onModalHide };
};
