import { useEffect, useEffectEvent } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import type { Spot } from '@/data/operations/records';
import type { SpotNavigation } from './useSpotActions';

/** Tells the header which spot shows, and the services that it was seen and how long it took to load. */
export const useSpotView = (spot: Spot, known: Spot, loading: boolean, navigation: SpotNavigation) => {
  useLoadingTrace('spot_details_trace', !loading);
  useOpeningReport({
    event: TrackEvent.Spot,
    parameters: { spot_id: spot.id },
    view: 'spot_detail_view',
    viewed: { spot_id: spot.id },
    amplitude: 'spotdetailview',
  });

  // The header reads the spot in the parameters, where an opener may have left no more than its id.
  const showInHeader = useEffectEvent(() => navigation.setParams({ spot }));
  useEffect(() => showInHeader(), [spot.title, known.title]);
};
