import { useEffect, useRef } from 'react';
import { customTrace } from './track';

/** Measures how long a screen takes from its opening until its data is there. Later loading doesn't count. */
export const useLoadingTrace = (name: string, isLoaded: boolean) => {
  const trace = useRef<ReturnType<typeof customTrace>>(null);
  useEffect(() => {
    trace.current = customTrace(name);
  }, [name]);
  useEffect(() => {
    if (!isLoaded) return;
    void trace.current?.then(({ stop }) => stop());
    trace.current = null;
  }, [isLoaded]);
};
