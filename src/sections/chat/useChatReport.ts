import { useEffect, useEffectEvent } from 'react';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackEvent } from '@/data/analytics/track';
import { currentGuest } from '@/data/operations/people/currentGuest';

/** Tells once that a screen of the chat was opened, under a name for hosts or one for guests. */
export const useChatReport = (screen: 'MessagesList' | 'ChatThread', asHost: boolean) => {
  const report = useEffectEvent(() =>
    trackEvent(TrackEvent[`${asHost ? 'Host' : 'Guest'}${screen}`], {
      [asHost ? TrackDimension.Host : TrackDimension.Guest]: getValueUserDimension(currentGuest()),
    }),
  );
  useEffect(() => report(), []);
};
