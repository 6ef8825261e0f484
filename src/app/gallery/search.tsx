/*
 * Puts the parts of the spot search together under the search header, inside a small stack
 * navigator. `SearchPieces` owns the filter and the map switch and passes them to the header
 * through the navigation options, while the line of filters gets the same filter as a prop; a
 * change made in either place therefore reaches both. The cards come from the favorites query, and
 * the calendar and time picker keep their own state. Most of the remaining handlers do nothing, so
 * those parts only show how they look.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetFavorites } from '@/data/operations/spots/favorites';
import { addDays, type Day, today } from '@/data/rules/days';
import { Enclosure, FenceHeight } from '@/data/schema/enumerations';
import { defaultScreenOptions } from '@/flows/headers/headerOptions';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { FilterBlockLine } from '@/sections/search/filters/FilterBlockLine';
import { FiltersRemovalOnSearch } from '@/sections/search/filters/FiltersRemovalOnSearch';
import { SingleFilterButton } from '@/sections/search/filters/SingleFilterButton';
import { SearchHeader } from '@/sections/search/header/SearchHeader';
import { setSearchHeaderOptions } from '@/sections/search/header/searchHeaderOptions';
import { SearchPlacesScreen } from '@/sections/search/places/SearchPlacesScreen';
import type { SearchFilter } from '@/sections/search/searchFilter';
import { PrivatePlayBanner } from '@/sections/spot-cards/PrivatePlayBanner';
import { SpotListItem } from '@/sections/spot-cards/SpotListItem';
import { CalendarFrourDays } from '@/ui/calendars/CalendarFrourDays';
import { DayTimePicker } from '@/ui/calendars/DayTimePicker';
import { Row } from '@/ui/layout/Row';
import { useCardSizes } from '@/ui/layout/useCardSizes';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

/**
 * Filters wired to this can be pressed without changing `searchFilter`; in the filter line only
 * `toggleOpenNow` has an effect.
 */
const nothing = () => undefined;

/**
 * Covers text and `true` as values, and both states of `selected`. The list is constant and its
 * handlers are empty, so pressing a chip leaves the row as it is.
 */
const CHIPS = [
  { type: 'fenceHeight', label: '4+ ft', value: 'FT_4', selected: true },
  { type: 'Trail', label: 'Hiking trails', value: true, selected: false },
  { type: 'price', label: '$10 - $40', value: true, selected: true },
];

/**
 * The position in the list decides the variant. The first card offers the Roamcard and is live,
 * the second is not live, and both are carousel cards of `cardWidth`. From the third on, cards are
 * live, without the offer or the carousel, and `itemWidth` wide. Fewer than three favorites
 * therefore show fewer variants.
 */
const Cards = () => {
  // The default covers `undefined`, as before the data arrives. It doesn't apply to null, which is
  // why the list below is still read with `?.`.
  const { spots = [] } = useGetFavorites();
  // Shows the last press as a title and a photo. When no photo is passed, 1 is shown: "Cedar yard,
  // photo 1".
  const [pressed, setPressed] = useState('');
  const { cardWidth, itemWidth } = useCardSizes();
  return (
    <>
      <RegularP>Pressed: {pressed}</RegularP>
      {spots?.map((spot, index) => (
        <SpotListItem
          key={spot.id}
          spot={{ ...spot, live: index !== 1, offerRoamcard: index === 0 }}
          onPress={({ title }, photo) => setPressed(`${title ?? ''}, photo ${photo ?? 1}`)}
          carouselMode={index < 2}
          showGradientHeader
          currentPosition={{ latitude: 47.6, longitude: -122.3 }}
          imageStyle={{ width: '100%', height: 220, borderRadius: 8 }}
          style={{ width: index < 2 ? cardWidth : itemWidth }}
        />
      ))}
    </>
  );
};

const DaysAndTimes = () => {
  // Starts on yesterday. The function form works the date out on the first render only, so later
  // renders don't repeat the work or move the day.
  const [firstDay, setFirstDay] = useState(() => addDays(today(), -1));
  // Begins with the same day, yesterday, as its only entry, so the selected day is also an
  // available one.
  const [days, setDays] = useState<Day[]>(() => [addDays(today(), -1)]);
  // A list of pairs, so there can be several ranges; it starts with one, from 12 to 17.
  const [times, setTimes] = useState<[number, number][]>([[12, 17]]);
  return (
    <>
      <SemiBoldM2>CalendarFrourDays, DayTimePicker</SemiBoldM2>
      <CalendarFrourDays
        selectedDay={firstDay}
        onDayPress={setFirstDay}
        availableDays={days}
        onSetAvailableDays={setDays}
        unavailableDays={[]}
      />
      <DayTimePicker dayTimes={times} onDayTypePress={setTimes} />
    </>
  );
};

const SearchPieces = ({ navigation }: StackScreenProps<Record<string, undefined>>) => {
  // Later changes must copy the old filter, as `toggleOpenNow` does with its spread; otherwise the
  // fence settings given here would be lost.
  const [searchFilter, setSearchFilter] = useState<SearchFilter>({
    enclosureType: Enclosure.FullyFenced,
    fenceHeight: FenceHeight.Ft_4,
  });
  const [mapView, setMapView] = useState(false);
  // The header is rendered by the navigator, not by this component, so it can't get this state as
  // props. The effect hands it over after each change; without `searchFilter` and `mapView` in the
  // dependencies, the header would go on showing old values. It is an effect because setting
  // options updates the navigator, which must not happen during a render.
  useEffect(() => {
    setSearchHeaderOptions(navigation, {
      searchFilter,
      setSearchFilter,
      filtersApply: 2,
      mapView,
      // Flips the latest value instead of the one captured by the effect, so two quick presses go
      // from false to true and back to false.
      setMapView: () => setMapView((shown) => !shown),
    });
  }, [navigation, searchFilter, mapView]);

  return (
    <View style={styles.screen}>
      <FilterBlockLine
        filter={searchFilter}
        toggleOpenNow={() => setSearchFilter((filter) => ({ ...filter, openNow: !filter.openNow }))}
        toggleFence={nothing}
        toggleWaterParks={nothing}
        toggleDogsPresent={nothing}
        toggleDistance={nothing}
        toggleAcres={nothing}
        toggleTopSpots={nothing}
        toggleTrail={nothing}
        toggleIndoor={nothing}
        openFiltersScreen={nothing}
        onShareButtonPress={nothing}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <SemiBoldM2>SpotListItem: the favorites of a person who is signed in</SemiBoldM2>
        <Cards />
        <DaysAndTimes />
        <SemiBoldM2>PrivatePlayBanner</SemiBoldM2>
        <PrivatePlayBanner />
        <SemiBoldM2>SingleFilterButton in the filter sheet</SemiBoldM2>
        <Row self="stretch" style={styles.row}>
          <SingleFilterButton filterButton title="3+ ft" selected={false} onPress={nothing} />
          <SingleFilterButton filterButton title="4+ ft" selected onPress={nothing} />
          <SingleFilterButton filterButton title="5+ ft" selected disabled onPress={nothing} />
        </Row>
        <Row self="stretch" style={styles.row}>
          <SingleFilterButton
            filterButton
            withOutMargin
            title="Hiking trails"
            Icon={AmenityIcons.Trail}
            selected
            onPress={nothing}
          />
          <SingleFilterButton
            filterButton
            withOutMargin
            title="Beach space"
            Icon={AmenityIcons.Beach}
            selected={false}
            onPress={nothing}
          />
        </Row>
        <FiltersRemovalOnSearch
          activeFilters={CHIPS}
          onActiveFilterPress={nothing}
          applyFilters={nothing}
          openAlertPage={nothing}
        />
      </ScrollView>
    </View>
  );
};

/**
 * Both routes are typed as taking no parameters. `SearchPlacesScreen` is cast to `never` to be
 * accepted as a component here, so the compiler doesn't check its props against this list.
 */
const { Navigator, Screen } = createStackNavigator<Record<string, undefined>>();

/** What the search is made of, under its header. */
export const Page = () => (
  <NavigationContainer>
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen
        name="Search"
        component={SearchPieces}
        options={{ header: (props) => <SearchHeader {...props} /> }}
      />
      <Screen name="SearchPlaces" component={SearchPlacesScreen as never} options={{ headerShown: false }} />
    </Navigator>
  </NavigationContainer>
);

/**
 * `paddingTop` wins over `padding` for that one side, so the content starts 64 from the top and
 * keeps 16 on the others.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { gap: 16, padding: 16, paddingTop: 64 },
  row: { gap: 8 },
});
