/*
 * Keeps a single sign-up sheet beside the app's content and hands `setOpening` down through the
 * context. A screen opens the sheet by calling it with its own `navigation`; closing sets the
 * state back to undefined.
 */
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { useWasPresent } from '@/ui/sheet/useWasPresent';
import { SignUpModal } from './SignUpModal';

interface Opening {
  navigation: Navigation;
  createdFrom?: CreatedFrom;
}

/**
 * Outside the provider the call does nothing, instead of failing.
 */
const SignUpModalContext = createContext<(opening: Opening) => void>(() => undefined);

/** Holds the sign-up sheet, which opens over any screen. */
export const SignUpProvider = ({ children }: PropsWithChildren) => {
  const [opening, setOpening] = useState<Opening>();
  // Kept apart from `present`, so that a closed sheet can stay mounted.
  const wasOpened = useWasPresent(Boolean(opening));
  return (
    <SignUpModalContext value={setOpening}>
      {children}
      {wasOpened && (
        <SignUpModal {...opening} present={Boolean(opening)} onClose={() => setOpening(undefined)} />
      )}
    </SignUpModalContext>
  );
};

/** Gives the function that opens the sign-up sheet. */
export const useSignUpModal = () => useContext(SignUpModalContext);
