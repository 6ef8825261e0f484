import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { customTrace } from '@/data/analytics/track';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { refetch } from '@/data/client/refetch';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHostSpots } from '@/data/operations/spots/hostSpots';

/** The visits of this moment and the counts of the menu. */
const refetchDashboardValues = () =>
  refetch(['hostActiveReservation', 'newReviewsCount', 'upcomingReservationsCount']);

/** Measures the first drawing of the page. */
const useDrawingTrace = () => {
  const [trace] = useState(() => customTrace('host_dashboard_trace'));
  useEffect(() => void trace.then(({ stop }) => stop()), [trace]);
};

/** What the host's home knows, and how it stays up to date. */
export const useDashboard = () => {
  const { user, refetch: refetchUser } = useGetUser();
  const hostSpots = useHostSpots();
  const { refetch: refetchSpots } = hostSpots;
  const [refreshing, setRefreshing] = useState(false);

  useDrawingTrace();
  useOpeningReport({
    log: 'open host dashboard',
    hostEvent: TrackEvent.HostAccount,
    view: 'host_account_view',
  });

  useOnReturn(() => void refetchDashboardValues());
  useFocusEffect(useCallback(() => void refetchUser().catch(() => undefined), [refetchUser]));

  const refreshUserData = async () => {
    setRefreshing(true);
    try {
      await refetchDashboardValues();
      await refetchUser();
      await refetchSpots();
    } catch {
      // What the page showed before stays.
    } finally {
      setRefreshing(false);
    }
  };
  return { user, hostSpots, refreshing, refreshUserData };
};
