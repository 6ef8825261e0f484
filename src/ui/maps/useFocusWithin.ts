import { useEffect, useMemo, useRef, useState } from 'react';
import { afterPress } from '@/platform/press';

/** Focus that moves on within the view is away for a moment. */
const PAUSE = 200;

/** Whether something in the view that gets the two handlers is in use. */
export const useFocusWithin = () => {
  const [focusWithin, setFocusWithin] = useState(false);
  const isFocused = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const focus = useMemo(
    () => ({
      onFocus: () => {
        clearTimeout(timer.current);
        isFocused.current = true;
        setFocusWithin(true);
      },
      onBlur: () => {
        isFocused.current = false;
        // The focus may be back by then.
        timer.current = setTimeout(() => afterPress(() => setFocusWithin(isFocused.current)), PAUSE);
      },
    }),
    [],
  );
  return [focusWithin, focus] as const;
};
