import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';
import { FlashMessage, type FlashMessageProps } from '@/ui/feedback/FlashMessage';

type FlashMessageOptions = Partial<Omit<FlashMessageProps, 'present' | 'onClose' | 'global'>>;

/** Gives a function that closes the message, if it is still the one on the screen. */
type ShowMessage = (options?: FlashMessageOptions) => () => void;

const FlashMessageContext = createContext<ShowMessage>(() => () => undefined);

const SUCCESS_TEXTS = { title: 'Changes saved', description: 'Thank you for your update' };

/** Owns the app's one flash message. */
export const FlashMessageProvider = ({ children }: PropsWithChildren) => {
  const [message, setMessage] = useState<FlashMessageOptions>();
  const show = useCallback<ShowMessage>((options = {}) => {
    const own = { ...options };
    setMessage(own);
    return () => setMessage((current) => (current === own ? undefined : current));
  }, []);
  const type = message?.type ?? 'success';

  return (
    <FlashMessageContext value={show}>
      {children}
      {message && (
        <FlashMessage
          {...(type === 'success' && SUCCESS_TEXTS)}
          {...message}
          type={type}
          global
          present
          onClose={() => setMessage(undefined)}
        />
      )}
    </FlashMessageContext>
  );
};

/**
 * Shows a message, in the place of one on the screen. Without options it says that changes were saved; a success has
 * these texts where it brings none.
 */
export const useFlashMessage = () => useContext(FlashMessageContext);
