/*
 * Joins the guest's choice, the times that fit it and the step to booking. `useCalendarChoice`
 * supplies the day, tab, length and dogs, and the controls alter them through `change`. The choice
 * feeds `useGetTimes`, whose answer marks the days, sets the day types and fills the list; a
 * pressed time goes to `bookTime` with its day and length. The screen's own state is just whether
 * the settings sheet is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetSpot } from '@/data/operations/spots/spots';
import { selectedDayFormatted } from '@/data/rules/dayLabels';
import { type Day, generateWeek } from '@/data/rules/days';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { PageTitle } from '@/ui/text/PageTitle';
import { CalendarView } from './days/CalendarView';
import { CalendarWeek } from './days/CalendarWeek';
import { periodAfter, periodBefore } from './days/periods';
import { SpotCalendarHeader } from './days/SpotCalendarHeader';
import { DogsLengthModal } from './DogsLengthModal';
import { HelpLink } from './HelpLink';
import { ModalTop } from './ModalTop';
import { ThanksRequestModal } from './ThanksRequestModal';
import { DayCard } from './times/DayCard';
import { firstDayType } from './times/dayTimes';
import { NoTimeAvailable } from './times/NoTimeAvailable';
import { TimeList } from './times/TimeList';
import { useGetTimes } from './times/useGetTimes';
import { type CalendarScreenProps, useBookTime } from './useBookTime';
import { useCalendarChoice } from './useCalendarChoice';
import { useCalendarView } from './useCalendarView';

/** Where a guest chooses when to visit a spot. */
export const SpotCalendarScreen = (props: CalendarScreenProps) => {
  const { route, navigation } = props;
  const { spot: known, modalMode, reservation } = route.params;
  const { bottom } = useSafeAreaInsets();
  // The spot from the route stands in until the query has one. `cache-and-network` gives a cached
  // spot at once and still asks the server, so changed limits get through.
  const { spot = known } = useGetSpot(known.id, { fetchPolicy: 'cache-and-network' });
  // `dayType` stays in `choice` because its default needs the times, and the times need the rest
  // of the choice. That fixes the order of the next calls: choice, times, day type.
  const { day, today, tab, length, dogsCount, change, ...choice } = useCalendarChoice(route.params, spot);
  const available = useGetTimes(length, dogsCount, spot, day, tab, reservation);
  const { times, loading, unavailableDays } = available;
  // The guest's own pick wins; as long as it is undefined, the type follows from the times and may
  // change when they arrive.
  const { dayType = firstDayType(times) } = choice;
  const bookTime = useBookTime(props, spot, dogsCount);
  const [settingsOpen, setSettingsOpen] = useState(false);
  useCalendarView(spot.id, loading);

  const chooseDay = (chosen: Day) => change({ day: chosen });

  const content = () => {
    // A day counts as one without times only if nothing is loading and there is no error, so a
    // failed request doesn't pass for a fully booked day.
    if (!loading && !available.error && unavailableDays.includes(day))
      return <NoTimeAvailable selectedDay={day} onFavPress={() => navigation.push('FavoritesScreen')} />;
    // Goes by `isAnswered` and not by `error`: where an answer is at hand, the list below shows
    // its times even if there is an error as well.
    if (!loading && !available.isAnswered)
      return <LoadFailure text="We couldn't load the available times." onRetryPress={available.refetch} />;
    // The key gives each day a new `TimeList`, which folds early and late times away again;
    // another day type on the same day leaves them open. The list is also rendered while loading
    // and shows the loader itself, so its state outlasts a reload. It reports a start time alone,
    // to which the day and length are added here.
    return (
      <TimeList
        key={day}
        loading={loading}
        dayType={dayType}
        times={times}
        length={length}
        onTimePress={(startTime) => bookTime({ startDate: day, startTime, length })}
      />
    );
  };

  // `DAY_CARD` is the card's index among the children of the `ScrollView`, so a child added before
  // it would make the wrong one stick. The back arrow is off while the chosen day's week holds
  // today, in the month view too. From a later week it can't pass today: with today 10 March, a
  // month back from 31 March gives 10 March, not 1 February.
  return (
    <View style={styles.screen}>
      {modalMode && <ModalTop onClose={navigation.goBack} />}
      <ScrollView
        stickyHeaderIndices={DAY_CARD}
        contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
      >
        <View>
          <PageTitle>Select date and time</PageTitle>
          <HelpLink />
          <SpotCalendarHeader
            currentTab={tab}
            onTabPress={(chosen) => change({ tab: chosen })}
            onBackPress={() => chooseDay(periodBefore(day, tab, today))}
            onForwardPress={() => chooseDay(periodAfter(day, tab))}
            isBackDisabled={generateWeek(day).includes(today)}
          />
          {tab === 'week' ? (
            <CalendarWeek
              selectedDay={day}
              today={today}
              onDayPress={chooseDay}
              unavailableDays={unavailableDays}
            />
          ) : (
            <CalendarView
              currentDay={day}
              today={today}
              setDay={chooseDay}
              unavailableDays={unavailableDays}
            />
          )}
        </View>
        <DayCard
          title={selectedDayFormatted(day, today)}
          dogsCount={dogsCount}
          length={length}
          dayType={dayType}
          onDayTypePress={(chosen) => change({ dayType: chosen })}
          onEditPress={() => setSettingsOpen(true)}
          disabledTypes={available.disabledDayTypes}
          loading={loading}
        />
        {content()}
      </ScrollView>
      <DogsLengthModal
        present={settingsOpen}
        onClose={() => setSettingsOpen(false)}
        spot={spot}
        dogs={dogsCount}
        length={length}
        onSave={(dogs, hours) => change({ dogsCount: dogs, length: hours })}
        reservationLength={reservation?.length}
        lengths={available.lengths}
      />
      <ThanksRequestModal present={false} onClose={() => undefined} />
    </View>
  );
};

/** Stays in sight while the times scroll. */
const DAY_CARD = [1];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { padding: 16 },
});
