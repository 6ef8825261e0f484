import { useEffect, useEffectEvent } from 'react';
import type { Spot } from '@/app/routes';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackAmplitudeEvent, trackBackEndEvent, trackEvent } from '@/data/analytics/track';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useGetUser } from '@/data/operations/currentUser';
import type { SpotNavigation } from './useSpotActions';

/** Tells the header which spot shows, and the services that it was seen and how long it took to load. */
export const useSpotView = (spot: Spot, loading: boolean, navigation: SpotNavigation) => {
  const { user } = useGetUser();
  useLoadingTrace('spot_details_trace', !loading);

  const report = useEffectEvent(() => {
    trackEvent(TrackEvent.Spot, {
      [TrackDimension.Guest]: getValueUserDimension(user),
      spot_id: spot.id,
    });
    trackBackEndEvent('spot_detail_view', JSON.stringify({ spot_id: spot.id }));
    void trackAmplitudeEvent('spotdetailview');
  });
  useEffect(() => report(), []);

  // The header reads the spot in the parameters, where an opener may have left no more than its id.
  const showInHeader = useEffectEvent(() => navigation.setParams({ spot }));
  useEffect(() => showInHeader(), [spot.title]);
};
