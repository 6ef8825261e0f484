import { useCallback, useEffect, useRef } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useFlashMessage } from './FlashMessageProvider';

/**
 * The lock of a form's button that saves. A failure shows until it is tapped, the next press or the end of the form: a
 * message that came in its place would never go by itself.
 */
export const useSaving = (withoutReason = 'Something went wrong') => {
  const showFlashMessage = useFlashMessage();
  const close = useRef<() => void>(undefined);
  const closeFailure = useCallback(() => close.current?.(), []);
  useEffect(() => closeFailure, [closeFailure]);

  const showFailure = (description = withoutReason) => {
    close.current = showFlashMessage({
      type: 'error',
      title: 'Error',
      description,
      autoClose: false,
      atTop: true,
    });
  };
  const { busy, run } = useOneAtATime((error) => showFailure(graphqlErrorString(error)));
  return {
    busy,
    run: (task: () => unknown) =>
      run(() => {
        closeFailure();
        return task();
      }),
    showFailure,
    closeFailure,
  };
};
