/*
 * Loads the blocks and visits of a spot and shows them as a list or a month, as the shared tab
 * says. Its actions lead to other screens, and those for blocks take headsUpCalculation along as
 * onBack, through which a changed block returns to move the calendar and perhaps open the warning.
 * The warning stands outside the body, so it stays mounted when the body changes.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostCalendarParams } from '@/app/routes/hostCalendar';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { useCalendar } from '../calendarView';
import { CalendarListView } from '../list/CalendarListView';
import type { DayActions } from '../list/DayRow';
import { CalendarMonthView } from '../month/CalendarMonthView';
import { HeadsUpModal } from './HeadsUpModal';
import { useHeadsUp } from './useHeadsUp';
import { useSpotCalendar } from './useSpotCalendar';

type Props = HostScreenProps<'HostCalendar', HostCalendarParams>;

interface SpotCalendarProps {
  spot: Props['route']['params']['spots'][number];
  navigation: Props['navigation'];
}

/** The days of one spot. */
export const SpotCalendar = ({ spot, navigation }: SpotCalendarProps) => {
  const tab = useCalendar('tab');
  // Used as the key of the list: a new value mounts the list again and drops what it held, such as
  // its scroll position.
  const opened = useCalendar('opened');
  const { blocks, reservationsByDay, days, isComplete, isLoading, failed, refetch } = useSpotCalendar(spot);
  const { headsUpCalculation, sheet } = useHeadsUp(spot);
  useLoadingTrace('host_calendar_trace', !isLoading);

  // Memoized because DayRow compares this object by identity: a new one at each drawing would
  // redraw the rows of all days on show.
  const actions = useMemo(
    (): DayActions => ({
      openAddBlock: (day) =>
        navigation.navigate('CalendarAddBlockController', { spot, day, onBack: headsUpCalculation }),
      openEditBlock: (block, day) =>
        navigation.navigate('CalendarEditBlock', { spot, block, day, onBack: headsUpCalculation }),
      openReservation: (reservation) =>
        navigation.navigate('Reservations', {
          screen: 'Reservation',
          params: { reservation, spot, opened_from: 'HostCalendarScreen' },
        }),
    }),
    [navigation, spot, headsUpCalculation],
  );

  const body = () => {
    // A month needs its whole period, since a cell without data would look like a free day. The
    // list can go on with the days it has: when 30 days grow to 60, the first 30 stay while the
    // rest load.
    if (!blocks || (tab === 'month' ? !isComplete : !days.length)) {
      // A failure fills the body only when there is nothing to show. A list that already has days
      // is given failed and refetch instead.
      if (!failed) return <Loader />;
      return <LoadFailure text="The calendar couldn’t be loaded." onRetryPress={refetch} />;
    }
    if (tab === 'month') {
      return (
        <CalendarMonthView
          blocks={blocks}
          reservationsByDay={reservationsByDay}
          openAddBlock={actions.openAddBlock}
        />
      );
    }
    return (
      <CalendarListView
        key={opened}
        days={days}
        blocks={blocks}
        reservationsByDay={reservationsByDay}
        zone={spot.timezone}
        loadingMore={isLoading}
        failed={failed}
        refetch={refetch}
        actions={actions}
      />
    );
  };
  return (
    <View style={styles.body}>
      {body()}
      <HeadsUpModal {...sheet} />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
});
