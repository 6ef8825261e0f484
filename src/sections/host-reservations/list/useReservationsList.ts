/*
 * Holds the chosen tab and range and derives the rest from them: the server's filter, the visits,
 * the earnings and the sections to show. Visits and earnings are asked for with the same filter,
 * so a heading's total speaks of the same statuses and days as the list below it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { graphqlErrorError } from '@/data/client/errors';
import { showError } from '@/data/client/useOneAtATime';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetUserEarnings } from '@/data/operations/earnings/hostEarnings';
import { useGetHostVisits } from '@/data/operations/bookings/hostReservations';
import { useHostSpots } from '@/data/operations/spots/hostSpots';
import { ANY_DAY } from '@/data/rules/days';
import { requestedReservations, type ReservationsTab } from './reservationFilter';
import { reservationSections } from './reservationSections';

const PAGE_SIZE = 12;

/** The host's reservations by tab, or those of a range of days. */
export const useReservationsList = () => {
  const navigation = useNavigation();
  const [current, setCurrent] = useState<ReservationsTab>('upcoming');
  const [range, setRange] = useState(ANY_DAY);
  // A start is enough. While it is set, the range replaces the tab in the headings, but `current`
  // is kept and counts again once the range is cleared.
  const dateFilterOn = !!range.from;
  const { spots, publishedSpots } = useHostSpots();

  const { filter, sortOrder } = requestedReservations(current, range);
  const { visits, metadata, ...paging } = useGetHostVisits({
    limit: PAGE_SIZE,
    page: 1,
    asHost: true,
    sortOrder,
    ...filter,
  });
  const { userEarnings } = useGetUserEarnings({ asHost: true, spots: spots.map(({ id }) => id), ...filter });

  useOnReturn();
  const sections = reservationSections(
    visits,
    { totalCount: metadata?.totalCount, totalEarnings: userEarnings },
    dateFilterOn ? 'range' : current,
  );

  const { error } = paging;
  // As an effect event this reads the latest `error` and `navigation` without being a dependency,
  // so a failure is told when the error changes and not at each render.
  const tell = useEffectEvent(() => {
    crashlyticsError(graphqlErrorError(error));
    // It asks now and then, also behind other screens.
    if (navigation.isFocused()) void showError(error);
  });
  useEffect(() => {
    if (error) tell();
  }, [error]);

  return {
    current,
    setCurrent,
    range,
    setRange,
    dateFilterOn,
    sections,
    paging,
    publishedSpots,
    hasSeveralSpots: spots.length > 1,
  };
};
