/*
 * Runs the search screen with its real header inside a navigator, against a marketplace server
 * whose records and mishaps each test can change. `openSearch` renders it and waits for the first
 * request; the tests then press buttons, settle the guest's position when it suits them, and check
 * both what is on the screen and the variables of the last request. Filters and the last location
 * are put in the store before the screen opens, because the first search already depends on them.
 */
import { ApolloLink } from '@apollo/client';
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { throwError } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_SPOT } from '@/data/operations/spots/spots';
import { showAlert } from '@/platform/alert';
import { readPosition } from '@/platform/position';
import { share } from '@/platform/sharing';
import { store } from '@/platform/store';
import type { Records } from '../../../../server/records';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { SearchHeader } from '../header/SearchHeader';
import { SearchScreen } from './SearchScreen';

/**
 * Lets a test go back, replace a screen or change its parameters from outside the components.
 */
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const { Navigator, Screen } = createStackNavigator<Record<string, object | undefined>>();

// What one test leaves in storage must not steer the search of the next.
beforeEach(() => localStorage.clear());

/** A search with what a link tells it, over others; `searches` gives the variables of each request. */
const openSearch = async (params?: object, arrange?: (server: Records) => void, beneath: string[] = []) => {
  const { marketplace, requests } = await openMarketplace('guest@fennock.example');
  // Records and mishaps have to be in place before the render, which sets off the first search.
  arrange?.(marketplace);
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [...beneath.map((name) => ({ name })), { name: 'Search', params }] }}
    >
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen
          name="Search"
          component={SearchScreen as never}
          options={{ header: (props) => <SearchHeader {...props} /> }}
        />
        <Screen name="SpotDetails">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
    { wrapper: WithClient },
  );
  // Read anew at each call, so it includes the requests made since the last one. Requests of other
  // names are left out.
  const searches = () =>
    requests.flatMap(({ name, variables }) => (name === 'getSpotsPagedWithBox' ? [variables] : []));
  // Waiting here means that `searches().at(-1)` has a value in every test.
  await waitFor(() => expect(searches()).not.toHaveLength(0));
  return { marketplace, searches };
};

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const markers = () => screen.getAllByTestId('marker');
const shownRegion = () => screen.getByTestId('map').props.region;

test('goes on with the filters of the last search, in the list and on the map', async () => {
  // `colour` has no reader in `readSearchFilter`, which leaves such keys out.
  await store.setItem('searchFilters', JSON.stringify({ enclosureType: 'FULLY_FENCED', colour: 'green' }));
  const { searches } = await openSearch();
  await screen.findByText('12 spots found');
  expect(searches().at(-1)).toMatchObject({
    center: { lat: 47.6, lng: -122.3 },
    filtersNew: { enclosureType: 'FULLY_FENCED' },
  });

  press('Show the map');
  expect(markers()).toHaveLength(12);
  // Kept to be compared by identity below: searching the area in view must not move the map.
  const region = shownRegion();
  await act(async () => press('Search here'));
  // The area in view spans half a degree each way, 47.25 to 47.75 and -122.5 to -122, and the
  // search takes its corners in place of a center.
  expect(searches().at(-1)).toMatchObject({
    bounds: { ne: { lat: 47.75, lng: -122 }, sw: { lat: 47.25, lng: -122.5 } },
  });
  await waitFor(() => expect(markers().length).toBeLessThan(12));
  expect(shownRegion()).toBe(region);

  // The marker's handler is called directly from its props, and the details page must get the spot
  // of that same marker.
  const { label: title, onPress } = markers()[0]!.props;
  act(onPress);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'SpotDetails',
    params: { screen: 'SpotDetailsScreen', params: { spot: { title } } },
  });
});

test('a search beneath that of a link leaves the stored filters alone, and has them later', async () => {
  await store.setItem('searchFilters', JSON.stringify({ enclosureType: 'FULLY_FENCED' }));
  // The lower `Search` has no parameters and no focus, so `SearchScreen` draws nothing for it
  // until `goBack` uncovers it.
  await openSearch({ 'center.lat': '47.6', 'center.lng': '-122.3' }, undefined, ['Search']);
  await screen.findByText('12 spots found');
  act(() => navigation.goBack());
  // 12 is the count of the fenced search in the test above. Without filters the tests below find
  // 14.
  await screen.findByText('12 spots found');
});

/**
 * Does nothing until `found` puts the resolver of its promise here.
 */
let find = (_position: object) => {};
/** A position that comes with `find`. */
const found = () =>
  new Promise<never>((resolve) => {
    // The promise stays open until the test calls `find`, which lets it look at the screen before
    // the position is known.
    find = resolve as typeof find;
  });

test('cards that come before the guest’s position tell how far away they are once it is known', async () => {
  await store.setItem('lastLocation', JSON.stringify({ lat: 47.6, lng: -122.3 }));
  // Has to come before the screen opens, and holds for one reading only. The later search in this
  // test needs its own.
  jest.mocked(readPosition).mockImplementationOnce(found);
  // What the server remembers of the guest is from another day.
  await openSearch(undefined, ({ people }) => {
    // Far from the spots, so a distance worked out from the server's memory would differ from the
    // right one.
    for (const person of people) Object.assign(person, { latitude: 30, longitude: -97 });
  });
  await screen.findByText('14 spots found');
  const distances = () => screen.queryAllByText(/ mi from you/).map((text) => text.props.children);
  expect(distances()).toEqual([]);
  await act(async () => find({ latitude: 47.6, longitude: -122.3 }));
  // Two of the 14 spots, as the list starts with two cards.
  await waitFor(() => expect(distances()).toHaveLength(2));
  const shown = distances();
  // As the page of one does.
  await act(() => graphqlClient.query({ query: GET_SPOT, variables: { id: '101' } }));
  // Fetching one spot again by its id must not change the distances on the cards.
  expect(distances()).toEqual(shown);

  // The next search finds the cards' records as it knows them.
  jest.mocked(readPosition).mockImplementationOnce(found);
  // A new screen over the same client: no distance may show until this screen has its own
  // position.
  act(() => navigation.dispatch(StackActions.replace('Search')));
  await screen.findByText('14 spots found');
  expect(distances()).toEqual([]);
  await act(async () => find({ latitude: 47.6, longitude: -122.3 }));
  await waitFor(() => expect(distances()).toEqual(shown));
});

test('the cards stay while the search follows the guest, who may have gone elsewhere by then', async () => {
  jest.mocked(readPosition).mockImplementationOnce(found);
  const { marketplace, searches } = await openSearch();
  await screen.findByText('14 spots found');
  // Replaced below by the function that lets the held answer go.
  let answer = () => {};
  // The mishap waits first and then does the server's real work, so the answer is late but not
  // wrong.
  marketplace.mishaps.set('spotsPagedWithBox', async (work) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return work();
  });
  await act(async () => find({ latitude: 30.27, longitude: -97.74 }));
  expect(searches().at(-1)).toMatchObject({ center: { lat: 30.27, lng: -97.74 } });
  // The new search is still unanswered here, so this is the count of the old one.
  expect(screen.getByText('14 spots found')).toBeOnTheScreen();
  // Those that are known tell from where the guest was last time.
  expect(screen.queryAllByText(/ mi from you/)).toEqual([]);
  answer();
  // The old count goes only once the new answer is there.
  await waitFor(() => expect(screen.queryByText('14 spots found')).toBeNull());
  await screen.findByText(/found/);

  // This reading starts with "My position" and ends after "Search here" has chosen the area. The
  // late position must not replace that choice, so the last search still has `bounds`.
  jest.mocked(readPosition).mockImplementationOnce(found);
  press('Show the map');
  press('My position');
  await act(async () => press('Search here'));
  await act(async () => find({ latitude: 47.6, longitude: -122.3 }));
  expect(searches().at(-1)).toMatchObject({ bounds: {} });
});

test('the header names the place that is searched, and no other', async () => {
  // The name and the coordinates are stored apart, and both must be there before the screen opens.
  await store.setItem('lastLocation', JSON.stringify({ lat: 47.65, lng: -122.35 }));
  await store.setItem('lastAddress', 'Fremont');
  await openSearch();
  await screen.findByText('Fremont');
  // A link on the same screen, and back.
  const link = { location: 'Austin', 'center.lat': '30.27', 'center.lng': '-97.74' };
  // Changes the parameters of the mounted screen, so the header must follow them without a new
  // mount.
  act(() => navigation.dispatch(CommonActions.replaceParams(link)));
  await screen.findByText('Austin');
  // Without parameters the stored place counts again, and the link must not have overwritten its
  // name.
  act(() => navigation.dispatch(CommonActions.replaceParams(undefined as never)));
  await screen.findByText('Fremont');

  press('Show the map');
  await act(async () => press('My position'));
  // The guest's own position has no link to the stored name, which would be wrong there.
  await waitFor(() => expect(screen.queryByText('Fremont')).toBeNull());
});

test('a failed search is not an empty one, and can be made again', async () => {
  // Keeps the expected message out of the test output and lets it be checked below. Just one call
  // is silenced.
  const log = jest.spyOn(console, 'log').mockReturnValueOnce(undefined);
  // The position fails as well, so the search has to go out without it.
  jest.mocked(readPosition).mockRejectedValueOnce(new Error('Timeout'));
  await openSearch({ filter: { amenities: ['Trail'] } }, ({ mishaps }) => {
    mishaps.set('spotsPagedWithBox', 'failure');
  });
  await screen.findByText('The spots couldn’t be loaded.');
  expect(log).toHaveBeenCalledWith('search-spot', expect.stringMatching(/^Something went/));
  // A count of any size would pass the failure off as an answer.
  expect(screen.queryByText(/found/)).toBeNull();
  expect(screen.queryByText('Not seeing results you want?')).toBeNull();
  // The mishap isn't taken away first, so this passes only if it strikes a single request.
  press('Try again');
  await screen.findByText(/\d+ spots found/);
  screen.getByText('Not seeing results you want?');
});

test('a further page that failed comes when the guest asks again, not by itself', async () => {
  const { marketplace, searches } = await openSearch(undefined, ({ spots }) => {
    const [spot] = spots;
    // Adds 30 copies with the ids 1000 to 1029. With the 14 spots found otherwise that makes 44: a
    // first page of 30 and a second of 14.
    for (let id = 1000; id < 1030; id += 1) spots.push({ ...spot!, id: String(id) });
  });
  const list = () => screen.UNSAFE_getAllByType(FlatList)[0]!;
  // The list has no `onEndReached` after a failed page, hence the optional call. It is read from
  // the list each time, since it changes between renders.
  const reachEnd = () => act(async () => list().props.onEndReached?.());
  await screen.findByText('44 spots found');
  expect(list().props.data).toHaveLength(30);

  marketplace.mishaps.set('spotsPagedWithBox', 'failure');
  await reachEnd();
  await screen.findByText('The spots couldn’t be loaded.');
  const asked = searches().length;
  await reachEnd();
  // Reaching the end again made no request, so the failure doesn't repeat by itself.
  expect(searches()).toHaveLength(asked);

  press('Try again');
  await waitFor(() => expect(list().props.data).toHaveLength(44));
  // The retry asks for the page that failed, not for the one after it.
  expect(searches().at(-1)).toMatchObject({ page: 2 });
});

test('after a single result both zoom buttons work', async () => {
  await openSearch({ 'center.lat': '47.6', 'center.lng': '-122.3' }, ({ spots }) => {
    // Leaves one live spot, so the result has no extent.
    for (const spot of spots) spot.live = spot.id === '101';
  });
  await screen.findByText('1 spot found');
  press('Show the map');
  // A region around one point spans 0 degrees.
  await waitFor(() => expect(shownRegion()).toMatchObject({ latitudeDelta: 0, longitudeDelta: 0 }));
  await act(async () => press('Zoom out'));
  // Doubling a span of 0 would leave it at 0, so zooming out has to start from 1. Zooming in then
  // halves that to 0.5.
  expect(shownRegion()).toMatchObject({ latitudeDelta: 1, longitudeDelta: 1 });
  await act(async () => press('Zoom in'));
  expect(shownRegion()).toMatchObject({ latitudeDelta: 0.5, longitudeDelta: 0.5 });
});

test('shares a link to the search, or says that it can’t', async () => {
  const place = { location: 'Seattle', 'center.lat': '47.6', 'center.lng': '-122.3' };
  await openSearch({ filter: { distance: 5 }, ...place });
  await screen.findByText(/found/);
  press('Share this search');
  await waitFor(() => expect(share).toHaveBeenCalled());
  const [{ text }] = jest.mocked(share).mock.lastCall!;
  // The link carries text: a distance of 5 becomes "5" under "filters.distance", the form that
  // `readRouteFilter` takes apart and reads back as a number.
  expect(Object.fromEntries(new URL(text!).searchParams)).toMatchObject({
    'filters.distance': '5',
    ...place,
    utm_source: 'search_share',
  });

  // From here on each request through the client fails.
  graphqlClient.setLink(new ApolloLink(() => throwError(() => new Error('No network'))));
  // An answer kept in the cache could otherwise serve the share without a request, and nothing
  // would fail.
  await act(() => graphqlClient.clearStore());
  press('Share this search');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'Please, try again later'));
});
