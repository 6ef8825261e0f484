import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

interface LogoutContextValue {
  /** A sign-out is in progress, and the app shows nothing but a loader. */
  loggingOut: boolean;
  loggingOutStarted: () => void;
  loggingOutFinished: () => void;
}

const LogoutContext = createContext<LogoutContextValue | undefined>(undefined);

export const LogoutProvider = ({ children }: PropsWithChildren) => {
  const [loggingOut, setLoggingOut] = useState(false);
  const [actions] = useState(() => ({
    loggingOutStarted: () => setLoggingOut(true),
    loggingOutFinished: () => setLoggingOut(false),
  }));
  const value = useMemo(() => ({ loggingOut, ...actions }), [loggingOut, actions]);
  return <LogoutContext value={value}>{children}</LogoutContext>;
};

/** None outside the provider. */
export const useLogoutContext = () => useContext(LogoutContext);
