import { useEffect, useRef } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { ABOVE_FOOTER } from '@/ui/buttons/FooterButton';
import { useFlashMessage } from './FlashMessageProvider';

/**
 * The lock of a form's button that saves. A failure shows until it is tapped, the next press or the end of the form: a
 * message that came in its place would never go by itself.
 */
export const useSaving = () => {
  const showFlashMessage = useFlashMessage();
  const closeFailure = useRef<() => void>(undefined);
  useEffect(() => () => closeFailure.current?.(), []);
  const { busy, run } = useOneAtATime((error) => {
    closeFailure.current = showFlashMessage({
      type: 'error',
      title: 'Error',
      description: graphqlErrorString(error) ?? 'Something went wrong',
      autoClose: false,
      raised: ABOVE_FOOTER,
    });
  });
  return {
    busy,
    run: (task: () => unknown) =>
      run(() => {
        closeFailure.current?.();
        return task();
      }),
  };
};
