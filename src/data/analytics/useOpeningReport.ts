import { useEffect, useEffectEvent } from 'react';
import { crashlyticsLog } from './crashReports';
import { trackAmplitudeEvent, trackBackEndEvent } from './track';
import { trackGuestEvent, trackHostEvent } from './personEvents';

interface Opening {
  /** A line for the log that crash reports carry. */
  log?: string | object;
  /** A name of `TrackEvent`; it goes out with whether the guest has booked before. */
  event?: string;
  /** The same, for what people open as hosts. */
  hostEvent?: string;
  parameters?: Record<string, string>;
  /** The marketplace server's name of the view, and what it is told of it. */
  view?: string;
  viewed?: Record<string, unknown>;
  amplitude?: string;
}

/** Tells the services once that a screen was opened, as soon as what the report needs is there. */
export const useOpeningReport = (
  { log, event, hostEvent, parameters, view, viewed, amplitude }: Opening,
  isReady = true,
) => {
  const report = useEffectEvent(() => {
    crashlyticsLog(log);
    if (event) trackGuestEvent(event, parameters);
    if (hostEvent) trackHostEvent(hostEvent, parameters);
    if (view) trackBackEndEvent(view, viewed && JSON.stringify(viewed));
    if (amplitude) void trackAmplitudeEvent(amplitude);
  });
  useEffect(() => {
    if (isReady) report();
  }, [isReady]);
};
