/*
 * Lists the host's visits of the last ten days that still wait for a review. useRecentVisits makes
 * the query, and its result comes into PendingReviews as a prop, so the component itself fetches
 * nothing. The visits are filtered into at most one section, while the remaining query state goes
 * to the list as its paging.
 */
import { useNavigation } from '@react-navigation/native';
import pluralize from 'pluralize';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { type ListedReservation, useGetHostVisits } from '@/data/operations/bookings/hostReservations';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { dayjs } from '@/data/rules/dayjs';
import { SortOrder } from '@/data/schema/enumerations';
import { Palette } from '@/palette';
import { PagedSectionList } from '@/ui/lists/PagedSectionList';
import { ReservationItem } from '../list/ReservationItem';
import { SectionListTitle } from '../list/SectionListTitle';
import { useOpenFromList } from '../list/useOpenFromList';
import { NoReviews } from './NoReviews';

/** The visits of the ten days before the screen opened, without later pages. */
export const useRecentVisits = () => {
  // The initializer runs once per mount, which keeps both timestamps fixed. Worked out on each
  // render, they would differ every time, and the query's variables with them.
  const [period] = useState(() => {
    const now = dayjs();
    return { from: now.subtract(10, 'day').toISOString(), to: now.toISOString() };
  });
  const {
    visits,
    metadata: _,
    ...paging
  } = useGetHostVisits({
    page: 1,
    asHost: true,
    sortOrder: SortOrder.Desc,
    limit: 100,
    status: ['past'],
    ...period,
  });
  // Placed after the spread, so it overrides the query's own loadNextPage. The list then has no
  // way to ask for more than the one page of up to 100 visits.
  return { visits, paging: { ...paging, loadNextPage: undefined } };
};

/**
 * Looks at the first review alone. A visit without reviews is pending, and so is one whose first
 * review has no submittedAt.
 */
const isPending = ({ reviews }: ListedReservation) => !reviews?.[0]?.submittedAt;

/** Guests whom the host hasn't reviewed yet. */
export const PendingReviews = ({ recent }: { recent: ReturnType<typeof useRecentVisits> }) => {
  const { visits, paging } = recent;
  const navigation = useNavigation<HostScreenProps<'HostReviewsTest'>['navigation']>();
  const { openReservation, openGuest } = useOpenFromList(navigation);
  const sections = useMemo(() => {
    const data = (visits ?? []).filter(isPending);
    // One visit gives "1 pending review", three give "3 pending reviews". With none the section is
    // left out altogether, so no heading with a zero appears.
    const title = `${data.length} pending ${pluralize('review', data.length)}`;
    return data.length ? [{ title, data, past: true, noEarnings: true }] : [];
  }, [visits]);
  return (
    <PagedSectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section }) => <SectionListTitle section={section} />}
      renderItem={({ item }) => (
        <ReservationItem
          item={item}
          status={reservationStatus(item)}
          showSpotTitle
          dateFilterOn={false}
          onPress={openReservation}
          onAvatarPress={openGuest}
        />
      )}
      stickySectionHeadersEnabled={false}
      paging={paging}
      failureText="Your recent guests couldn’t be loaded."
      empty={<NoReviews title="No pending reviews" text="You’ve reviewed all your recent guests" />}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: Palette.white } });
