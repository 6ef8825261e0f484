/*
 * Shows the host's reservations in tabs, or those within a date range once a filter is set.
 * useReservationsList holds the chosen tab, the range and the sections, and the screen hands these
 * to the tabs, the list and the filter sheet, whose changes go back through its setters. Only
 * whether the sheet is open is kept here. A press on a card or its guest is passed to
 * useOpenFromList, which gets the navigation for it.
 */
import { useEffect, useRef, useState } from 'react';
import { type SectionList, StyleSheet, View } from 'react-native';
import type { HostReservationsParams } from '@/app/routes/hostReservations';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import type { ListedReservation } from '@/data/operations/bookings/hostReservations';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { HostCarousel } from '@/sections/host-home/cards/HostCarousel';
import { FilterBadge } from '@/ui/buttons/FilterBadge';
import { Row } from '@/ui/layout/Row';
import { PagedSectionList } from '@/ui/lists/PagedSectionList';
import { PageTitle } from '@/ui/text/PageTitle';
import { ReservationItem } from './ReservationItem';
import type { ReservationSection } from './reservationSections';
import { ReservationsFilterModal } from './ReservationsFilterModal';
import { ReservationsFilterRange } from './ReservationsFilterRange';
import { ReservationsListEmpty } from './ReservationsListEmpty';
import { ReservationsTabs } from './ReservationsTabs';
import { SectionListTitle } from './SectionListTitle';
import { useOpenFromList } from './useOpenFromList';
import { useReservationsList } from './useReservationsList';
import { useSeenNotifications } from './useSeenNotifications';

type Props = HostScreenProps<'ReservationsList', HostReservationsParams>;

/** All that was booked at the host's spots: a tab of host mode, and the first screen of the stack of reservations. */
export const HostReservationsListScreen = ({ navigation }: Props) => {
  // The rest, host, supplies the published spots for the calendar and whether cards need a spot
  // title.
  const { current, setCurrent, range, setRange, dateFilterOn, sections, paging, ...host } =
    useReservationsList();
  const [filtering, setFiltering] = useState(false);
  const list = useRef<SectionList<ListedReservation, ReservationSection<ListedReservation>>>(null);
  // Sticky day headers and the carousel belong to the upcoming tab alone. A date filter turns both
  // off, even though the tab underneath is still the upcoming one.
  const isUpcoming = current === 'upcoming' && !dateFilterOn;

  useEffect(() => crashlyticsLog('Host reservations screen'), []);
  useOpeningReport({ hostEvent: TrackEvent.HostReservationsList, view: 'reservation_list_view' });
  useSeenNotifications();
  // These two go to the memoised cards as they are. Wrapping them in arrow functions in renderItem
  // would give each card new props on every render and defeat the memo.
  const { openReservation, openGuest } = useOpenFromList(navigation);
  // For the header that the stack has and the tab hasn't.
  useHeaderParams({ onFilterPress: () => setFiltering(true), showBadge: dateFilterOn });

  // The list is scrolled back to its top, so that the new tab doesn't begin at the offset of the
  // old one. While the list isn't mounted, the optional calls do nothing.
  const chooseTab = (tab: typeof current) => {
    setCurrent(tab);
    list.current?.getScrollResponder()?.scrollTo({ y: 0 });
  };
  const openCalendar = () =>
    navigation.navigate('HostCalendar', { screen: 'HostCalendar', params: { spots: host.publishedSpots } });

  // The tabs are hidden while a date filter is on, and the list then has the key 'range' whichever
  // tab was chosen before. The status is worked out here, not in the card: a card is memoised by
  // its props, so a visit that goes from Confirmed to Active is redrawn only because the new
  // status is passed in. The filter can be opened from the funnel and from the range shown above
  // the list, both through the same state.
  return (
    <View style={styles.page}>
      <Row self="stretch" style={styles.title}>
        <PageTitle flex={1}>Reservations</PageTitle>
        <IconButton aria-label="Calendar" onPress={openCalendar}>
          <Icons.CalendarOutlineIcon size={24} color={Palette.darkGray} />
        </IconButton>
        <IconButton aria-label={dateFilterOn ? 'Filters, on' : 'Filters'} onPress={() => setFiltering(true)}>
          <Icons.FunnelOutlineIcon size={24} color={Palette.darkGray} />
          <FilterBadge count={1} show={dateFilterOn} />
        </IconButton>
      </Row>
      <ReservationsTabs current={current} onTabPress={chooseTab} show={!dateFilterOn} />
      <ReservationsFilterRange range={range} setRange={setRange} onPress={() => setFiltering(true)} />
      <PagedSectionList
        ref={list}
        listKey={dateFilterOn ? 'range' : current}
        sections={sections}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => <SectionListTitle section={section} />}
        renderItem={({ item }) => (
          <ReservationItem
            item={item}
            status={reservationStatus(item)}
            showSpotTitle={host.hasSeveralSpots}
            dateFilterOn={dateFilterOn}
            onPress={openReservation}
            onAvatarPress={openGuest}
          />
        )}
        stickySectionHeadersEnabled={isUpcoming}
        paging={paging}
        failureText="Your reservations couldn’t be loaded."
        empty={<ReservationsListEmpty type={current} dateFilterOn={dateFilterOn} />}
        ListHeaderComponent={isUpcoming ? <HostCarousel show isHostDashboard={false} /> : null}
        style={styles.list}
      />
      <ReservationsFilterModal
        present={filtering}
        onClose={() => setFiltering(false)}
        range={range}
        setRange={setRange}
      />
    </View>
  );
};

/**
 * The list takes the height that the title, tabs and range leave over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  title: { gap: 24, padding: 16 },
  list: { flex: 1 },
});
