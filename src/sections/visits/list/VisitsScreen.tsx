/*
 * Lists the guest's visits page by page and owns the filter that narrows them. The status and
 * range kept here go into the query, so a change from the filter screen asks for a new list. That
 * screen gets the values and their setters as params and calls the setters when it is done. Each
 * row gets a label worked out here, and its presses lead to the visit or to its review.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuestTabsParams } from '@/app/routes/guest';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { TrackEvent } from '@/data/analytics/events';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useUserId } from '@/data/operations/people/currentUser';
import { useGetVisits } from '@/data/operations/bookings/guestReservations';
import { getReservationStatusInfo } from '@/data/rules/bookings/guestVisitStatus';
import { ANY_DAY } from '@/data/rules/days';
import { CreatedFromReview } from '@/data/schema/createdFrom';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { PagedList } from '@/ui/lists/PagedList';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularS1 } from '@/ui/text/variants';
import { NoVisits } from './NoVisits';
import { type ListedVisit, VisitCard } from './VisitCard';
import { requestedRange } from './visitFilter';

const NO_SPOTS: string[] = [];

/** All visits that the guest booked or was invited to. */
export const VisitsScreen = ({ navigation }: GuestScreenProps<'Visits', GuestTabsParams>) => {
  // Empty means that no status was picked; the chosen ones are also named in the header.
  const [status, setStatus] = useState<readonly string[]>([]);
  const [range, setRange] = useState(ANY_DAY);
  const { userId } = useUserId();
  // What the hook returns besides the visits goes to `PagedList` untouched, which needs it to load
  // further pages and to show failures. These variables describe the first page of ten.
  const { visits, ...paging } = useGetVisits({
    limit: 10,
    offset: 0,
    spots: NO_SPOTS,
    status: [...status],
    ...requestedRange(range),
  });
  // A range counts as set once it has a first day. This one flag colors the funnel, extends its
  // spoken name and picks the message of an empty list, so they can't disagree.
  const filterOn = status.length > 0 || !!range.from;

  useOnReturn();
  useEffect(() => crashlyticsLog('VisitsScreen'), []);
  useOpeningReport({ event: TrackEvent.Visits, view: 'visit_list_view' });
  useLoadingTrace('visits_list_trace', !!visits?.length);

  // Kept stable with `useCallback` because `VisitCard` is memoized: a new function on each render
  // would draw every card again. `push` puts a new visit screen on the stack even if one is
  // already there.
  const openVisit = useCallback(
    (reservation: ListedVisit) =>
      navigation.push('GuestReservation', { reservation, open_from: 'VisitsScreen' }),
    [navigation],
  );
  // Stable for the same reason. `src` tells the review screen that the guest came from here.
  const openReview = useCallback(
    (reservation: ListedVisit) =>
      navigation.navigate('SpotReview', {
        screen: 'Review',
        params: { reservation, src: CreatedFromReview.VisitApp },
      }),
    [navigation],
  );
  // Made anew on each render, which does no harm as no memoized card receives it, and so it hands
  // over the current filter.
  const openFilter = () =>
    navigation.navigate('Modals', {
      screen: 'VisitsFilter',
      params: { status, range, setStatus, setRange },
    });

  // The label is worked out in `renderItem` and not in the card, since it depends on the time: a
  // visit that has become active gets a new label, and that new prop is what makes its memoized
  // card draw again. Comparing the booker's id with the guest's tells own visits from those they
  // were invited to.
  return (
    <PagedList
      data={visits}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <VisitCard
          item={item}
          label={getReservationStatusInfo(item, item.user?.id === userId)}
          onPress={openVisit}
          onReviewPress={openReview}
        />
      )}
      paging={paging}
      failureText="Your visits couldn’t be loaded."
      empty={
        <NoVisits
          filterOn={filterOn}
          onButtonPress={() => navigation.navigate('GuestTabs', { screen: 'Explore' })}
        />
      }
      ListHeaderComponent={
        <View style={styles.header}>
          <Row self="stretch" content="space-between">
            <PageTitle>Visits</PageTitle>
            <IconButton aria-label={filterOn ? 'Filters, on' : 'Filters'} onPress={openFilter}>
              <Icons.FunnelOutlineIcon
                size={24}
                color={filterOn ? Palette.primaryGreen500 : Palette.deepGray}
              />
            </IconButton>
          </Row>
          <Divider />
          {status.length > 0 && <RegularS1>{`Showing only ${status.join(', ')}`}</RegularS1>}
        </View>
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Palette.white },
  content: { padding: 16 },
  header: { gap: 16 },
});
