/*
 * Renders the days as a list that can grow at both ends. Blocks are grouped by day, and each row
 * gets its own share of them along with its reservations. Scrolling to the end or pulling down
 * moves a date in the shared calendar view, and the added days come back through the props. Only a
 * retry, or a pull when the list doesn't begin after today, calls `refetch` directly.
 */
import { useMemo, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { addDays, addMonths, type Day, today } from '@/data/rules/days';
import type { Zone } from '@/data/rules/timeZone';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Spinner } from '@/ui/feedback/Spinner';
import { type CalendarBlock, groupBlocksByDate } from '../blockDays';
import { calendar, onViewableItemsChanged, setEndDate, setStartDate, useCalendar } from '../calendarView';
import type { CalendarReservation } from '../documents';
import { type DayActions, DayRow } from './DayRow';

interface CalendarListViewProps {
  days: readonly Day[];
  blocks: readonly CalendarBlock[];
  reservationsByDay: Record<Day, CalendarReservation[]>;
  zone: Zone;
  /** More days are on their way. */
  loadingMore: boolean;
  /** They couldn't be loaded. */
  failed: boolean;
  refetch: () => void;
  actions: DayActions;
}

/**
 * One shared array, so a day without events gets the same value at each render.
 */
const NONE: never[] = [];
const HALF_VISIBLE = { itemVisiblePercentThreshold: 50 };

/** The days one below the other. Its end brings another month; pulled down, it begins a week earlier. */
export const CalendarListView = ({
  days,
  blocks,
  reservationsByDay,
  zone,
  loadingMore,
  failed,
  refetch,
  actions,
}: CalendarListViewProps) => {
  const initialDay = useCalendar('initialDay');
  const blocksByDay = useMemo(() => groupBlocksByDate(days, blocks), [days, blocks]);

  // Decides where `loadingMore` shows: at the top after a pull, otherwise in the footer.
  const [pulled, setPulled] = useState(false);

  // The list tells of its end once for the days that it shows, also while others are on their way.
  const addMonth = () => {
    // Counting from the last day shown makes a repeated call ask for the same end. After a failure
    // the end stays put until a retry succeeds.
    const last = days.at(-1);
    if (!last || failed) return;
    setPulled(false);
    setEndDate(addMonths(last, 1));
  };
  const pull = () => {
    setPulled(true);
    const { startDate } = calendar();
    // With a start on 20 April and today before it, a pull asks for 13 April.
    if (startDate > today(zone)) setStartDate(addDays(startDate, -7));
    else refetch();
  };

  return (
    <FlatList
      data={days}
      keyExtractor={(day) => day}
      renderItem={({ item: day }) => (
        <DayRow
          day={day}
          blocks={blocksByDay[day] ?? NONE}
          reservations={reservationsByDay[day] ?? NONE}
          zone={zone}
          actions={actions}
        />
      )}
      initialNumToRender={Math.max(initialDay, 10)}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={HALF_VISIBLE}
      windowSize={9}
      scrollEventThrottle={50}
      onEndReached={addMonth}
      ListFooterComponent={
        <View style={styles.end}>
          {loadingMore && !pulled && <Spinner />}
          {failed && <LoadFailure text="More days couldn’t be loaded." onRetryPress={refetch} />}
        </View>
      }
      refreshControl={
        <RefreshControl
          refreshing={pulled && loadingMore}
          onRefresh={pull}
          colors={[Palette.primaryGreen500]}
          tintColor={Palette.primaryGreen500}
        />
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: 16 },
  end: { minHeight: 64, justifyContent: 'center' },
});
