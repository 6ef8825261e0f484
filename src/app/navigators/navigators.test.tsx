/*
 * Runs the whole app navigator against a test marketplace and checks where navigation ends up. The
 * helpers turn the container's state into a path of focused route names, which the tests compare
 * with the path they expect. One test walks through the navigators and opens their routes with the
 * parameters listed in a table; the others check modes, sheets, links, and behaviour without a
 * network. The navigation ref is shared by all tests, so each has to render the app before it
 * navigates.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { storeSession } from '@/data/client/session/storedSession';
import { dayjs } from '@/data/rules/dayjs';
import { roamcardTypes } from '@/data/rules/memberships/membershipPlans';
import { crashReports } from '@/platform/crash-reports';
import { cutOff, openMarketplace, WithClient } from '../../../tests/marketplace';
import { developmentRoutes } from '../development/developmentRoutes';
import { AppNavBarStack } from './AppNavBarStack';

/**
 * Lets the tests dispatch actions and read the state from outside the rendered tree.
 */
const navigation = createNavigationContainerRef();

const openApp = () =>
  render(
    <NavigationContainer ref={navigation}>
      <AppNavBarStack />
    </NavigationContainer>,
    { wrapper: WithClient },
  );

type State = NavigationState | PartialState<NavigationState>;

/** The navigators on the way to the focused screen. */
const navigators = (state: State | undefined): State[] =>
  state ? [state, ...navigators(state.routes[state.index ?? 0]?.state)] : [];

/**
 * Before the container is ready this is an empty list rather than an error, so waiting for a path
 * can begin right after rendering.
 */
const focusedNavigators = () => navigators(navigation.isReady() ? navigation.getRootState() : undefined);

/**
 * Route names from the outermost navigator to the innermost, as in GUEST_HOME with its five
 * levels.
 */
const focusedPath = () => focusedNavigators().map(({ routes, index }) => routes[index ?? 0]!.name);

/**
 * The first name is the route to go to, and the rest become nested parameters. With a single name,
 * params go to that route directly.
 */
const navigate = ([name = '', ...inner]: string[], params?: object) => {
  // Built from the innermost name outwards: Guest, SupportMenu becomes screen Guest with params of
  // screen SupportMenu, whose own params are the ones passed in.
  const nested = inner.reduceRight((below, screenName) => ({ screen: screenName, params: below }), params);
  act(() => navigation.dispatch(CommonActions.navigate(name, nested)));
};

/**
 * Compares the whole path, so one navigator more or less below the expected screen fails too.
 */
const shows = (...path: string[]) => waitFor(() => expect(focusedPath()).toEqual(path));

/**
 * Where a signed-in guest starts. Its first three names lead to the tabs, and some tests slice
 * them off to build other paths.
 */
const GUEST_HOME = ['AppDrawer', 'Guest', 'GuestTabs', 'Explore', 'Home'];

/**
 * Serves SpotBooking directly and, nested, Booking; ModifyBookingTime borrows its slot.
 */
const CHECKOUT = {
  details: { spot: { id: '101' } },
  dogsCount: 1,
  availableTime: { startDate: '2027-03-10', startTime: 10, length: 1 },
};

/**
 * The same slot as in CHECKOUT, but flattened into a reservation. BookingRules takes it wrapped,
 * BookingProfile as it is.
 */
const PREPARED = {
  reservation: { spotId: '101', date: '2027-03-10', time: 10, length: 1 },
  spot: { id: '101' },
};

/**
 * An active membership for the four routes that manage, cancel or change one.
 */
const MEMBER = { membership: { id: '0', roamcardType: 'bronze', status: 'ACTIVE', active: true } };

/** Every screen, with the parameters that it can't do without. */
const OPENED_WITH: Record<string, object> = {
  SignIn: {},
  SignUpTest: {},
  SignUpSocials: {},
  SignUpEmail: {},
  ForgotPassword: {},
  EmailSent: { email: 'guest@fennock.example' },
  ChangePassword: {},
  ChangeSuccess: {},
  Confirmation: {},
  ConfirmationLoader: { confirmation_token: 'used' },
  PhoneNumberConfirmation: {},
  RootWebView: { path: 'host' },
  HostWebView: { path: 'host' },
  ChatBotWebView: {},
  Home: {},
  Search: {},
  ExploreSpots: {},
  SearchFilter: { searchFilter: {}, sortBy: 'RELEVANCE', countSpots: async () => 1 },
  Modals: { screen: 'AvailabilityForm', params: { filter: {} } },
  AvailabilityForm: { filter: {} },
  FavoritesScreen: {},
  SearchNotification: {},
  SearchNotificationLoader: {},
  SearchPlaces: { address: '', autocompleteRef: { current: null } },
  SpotDetails: { spot: { id: '101' } },
  SpotDetailsScreen: { spot: { id: '101' } },
  SpotDetailsLoader: { spot: { id: '101' } },
  PhotosList: { spot: { id: '101' } },
  PhotoViewer: { images: [], index: 0, initialImage: { id: '1', url: '' } },
  BookingPolicies: { spot: { id: '101' } },
  SpotReviews: { spot: { id: '101' } },
  SpotReviewsPhoto: { review: { id: '1' } },
  Amenities: { spot: { id: '101' } },
  PresentScreen: { spot: { id: '101' }, type: 'dogs' },
  SpotCalendar: { spot: { id: '101' } },
  SpotCalendarLoader: { details: { spot: { id: '101' } } },
  Booking: { screen: 'SpotBooking', params: CHECKOUT },
  SpotBooking: CHECKOUT,
  BookingRules: { continueBookingDetails: PREPARED },
  BookingProfile: PREPARED,
  BookingConfirm: { spot: { id: '101' }, reservation: { id: '0' } },
  Payments: {},
  Review: { reservation: { id: '0' } },
  ReviewLoader: { reservation: { id: '0' } },
  CompletedReview: {},
  ShareReview: { reservation: { id: '0' }, review: { id: '0' } },
  GuestReservationLoader: { reservation: { id: '0' } },
  GuestReservation: { reservation: { id: '0' } },
  VisitsFilter: { status: [], range: { from: null, to: null } },
  VisitsDateRange: { range: { from: null, to: null } },
  Visits: {},
  CancelReservation: { reservation: { id: '0' } },
  ReservationModify: { screen: 'ModifyBooking', params: { reservation: { id: '0' } } },
  ModifyBooking: { reservation: { id: '0' } },
  ModifyBookingTime: {
    canChangeDate: true,
    spotId: '101',
    reservationId: '201',
    selectedOptions: CHECKOUT.availableTime,
  },
  ReservationInvitation: { code: '0' },
  SpotRules: { spot: { id: '101' } },
  Extras: { extras: [] },
  SpotEditAmenitiesLoader: { spot: { id: '101' } },
  SpotAmenities: { spot: { id: '101' } },
  EditAmenity: { name: 'Venue', amenities: [], spot: { id: '101' } },
  SpotDiscount: { spot: { id: '101' } },
  CreateDiscount: { spot: { id: '101' } },
  SpotPreferences: { spot: { id: '101' } },
  SpotPriceAndInfo: { spot: { id: '101' } },
  SpotPerformance: { spot: { id: '101' } },
  Chat: {},
  Messages: {},
  BroadcastMessages: {},
  SingleChat: { chat_member_id: '3' },
  Report: { type: 'spot', spot: { id: '101' } },
  PublishSpot: {},
  SpotCreate: {},
  AddSpotStepper: { spot: { id: '101' } },
  SpotEditOptions: { spot: { id: '101' } },
  SpotDeactivate: { spot: { id: '101' } },
  SpotEdit: { screen: 'SpotEditDashboard', params: { spot: { id: '101' } } },
  SpotEditDashboard: { spot: { id: '101' } },
  SpotEditDashboardLoader: { spot: { id: '101' } },
  SpotChecklist: { spot: { id: '101' } },
  SpotPhotosUpdate: { spot: { id: '101' } },
  MyDogs: {},
  EditDog: { dogsId: '1' },
  PlaymatesStart: {},
  PlaymatesMatching: {},
  DogProfile: { dog: { id: '3' } },
  DogsPhotosList: { images: [] },
  AddDogInfo: {},
  AddDogPhotos: { dogId: '1' },
  PlaymatesRules: {},
  Account: {},
  GuestProfile: {},
  DeleteProfile: {},
  UserProfile: { user: { id: '3' } },
  NotificationSettings: {},
  SocialMediaPromotion: {},
  SupportMenu: {},
  CareRequest: { createdFrom: 'user_support_menu_screen' },
  CareRequestConfirm: { isError: false, onClose: () => undefined },
  AddPhoneNumber: {},
  FirstHearList: {},
  ManagePhotos: { dog: { id: '1' }, onDonePress: () => undefined },
  // The navigator has the name of its first screen.
  HostCalendar: { screen: 'HostCalendar', params: { spots: [] }, spots: [] },
  CalendarAddBlockController: { spot: { id: '101' } },
  CalendarEditBlock: { spot: { id: '101' } },
  CalendarChangeTime: { startTime: dayjs(), endTime: dayjs(), dateType: 'simple', entireDay: false },
  // As a tab, and as a stack with the name of that tab.
  Reservations: {},
  ReservationsList: {},
  HostReservationLoader: { reservation: { id: '0' } },
  Reservation: { reservation: { id: '0' } },
  ReservationGuest: { reservation: { id: '0' }, openChat: () => undefined, openProfile: () => undefined },
  GuestReviewComment: { onDonePress: async () => undefined },
  HostCancelReservation: { reservation: { id: '0' } },
  Earnings: { reservation: { id: '0' } },
  HostReviews: { spots: [{ id: '101' }] },
  HostReviewsTest: { spots: [{ id: '101' }] },
  MembershipAllSubscriptions: {},
  RoamcardStart: {},
  RoamcardOnboarding: {},
  RoamcardConfirmation: { selectedType: roamcardTypes[0] },
  RoamcardManage: MEMBER,
  RoamcardCancelled: MEMBER,
  MembershipConfirmCancel: MEMBER,
  RoamcardSelectTier: MEMBER,
  MembershipConfirm: { checkoutFreeTrial: true },
  PayoutEarnings: {},
  PayoutHistory: {},
  NoPastPayout: {},
  PayoutMethod: {},
  PayoutNewAccount: {},
  Stripe: {},
  CreateHostProfile: {},
  HostDashboard: {},
  Settings: {},
  MarketingTips: {},
  HostAcceptRules: {},
  HostSpots: {},
  HostMentor: {},
  HostAnalytics: {},
  Community: {},
};

/** By their routes: the same navigator stands in several places. */
const visited = new Set<string>();

/** Opens all screens of a navigator and of those inside it, each in the place of the last one. */
const visitAll = async (depth = 0) => {
  // Depth 0 is the outermost navigator. One has to exist at this depth: the test waits for the
  // home screen first, and the recursion checks before it goes deeper.
  const { key, type, routeNames = [] } = focusedNavigators()[depth]!;
  // The joined route names stand for the navigator, so GuestNavigator is walked once although
  // HostNavigator holds it as GuestView too.
  if (visited.has(routeNames.join())) return;
  // Marked before the loop, so that navigators which contain each other can't recurse for ever.
  visited.add(routeNames.join());

  for (const name of routeNames.filter((routeName) => !(routeName in developmentRoutes))) {
    const params = OPENED_WITH[name];
    // In a stack, replace drops the previous screen, so the stack doesn't grow with each visit.
    // Tabs and drawers have no replace, and navigate switches between their routes.
    const open = type === 'stack' ? StackActions.replace(name, params) : CommonActions.navigate(name, params);
    // After a nested visit the focus is deep inside, and an action without a target would start
    // there. The key sends it to the navigator that this loop walks.
    act(() => navigation.dispatch({ ...open, target: key }));
    await waitFor(() => {
      expect(focusedPath()[depth]).toBe(name);
      // The innermost screen needs an entry in the table, so a new screen without one fails here.
      // A route that only holds a navigator may go without, as the check looks at the screen
      // inside it.
      expect(Object.keys(OPENED_WITH)).toContain(focusedPath().at(-1));
    });
    // The route may hold a navigator of its own, which shows as one more level once it is open.
    if (focusedNavigators()[depth + 1]) await visitAll(depth + 1);
  }
};

// The set of visited navigators outlives a test, so a second walk in this file would find them
// marked and open nothing.
test('every route opens its screen', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Else the host's pages, which open here too, would mark them as seen, as only their host may.
  for (const review of marketplace.reviews) review.received = true;
  openApp();
  // The walk reads the state at once, so the app has to be past its first loading.
  await shows(...GUEST_HOME);
  await visitAll();
  // A route can be focused although its screen failed, so the path alone doesn't prove that it
  // works. The mocked log is searched for that message over all its calls.
  expect(jest.mocked(crashReports.log).mock.calls.join()).not.toContain('is broken');
});

// Switching modes must unmount the old one, not just cover it.
test('a mode goes away with its screens when another one shows', async () => {
  await openMarketplace('guest@fennock.example');
  openApp();
  await shows(...GUEST_HOME);
  navigate(['AppDrawer', 'Guest', 'SupportMenu']);
  expect(screen.getByText('Get support')).toBeTruthy();

  navigate(['AppDrawer', 'Host']);
  await shows('AppDrawer', 'Host', 'HostTabs', 'Home');
  // The query returns null for absent text, where getByText would throw.
  expect(screen.queryByText('Get support')).toBeNull();

  // Going back shows the guest's home and not the support menu, because guest mode starts anew.
  act(() => navigation.goBack());
  await shows(...GUEST_HOME);
});

// The sheet lies above the drawer in the outermost stack.
test('a sheet opens a mode by name, and closes', async () => {
  await openMarketplace('guest@fennock.example');
  openApp();
  await shows(...GUEST_HOME);
  navigate(['Modals', 'Report'], OPENED_WITH.Report);
  // Guest is named without AppDrawer in front of it, as a sheet does when it doesn't know where
  // the mode sits.
  navigate(['Guest', 'GuestTabs', 'Account']);
  expect(focusedPath()).toEqual(['AppDrawer', 'Guest', 'GuestTabs', 'Account']);
  // One route left in the root means that the sheet is gone and not merely out of focus.
  expect(navigation.getRootState()!.routes).toHaveLength(1);
});

// Without an email nobody is signed in, so the app starts at the sign-up.
test('the host’s chat tab asks who is signed out to sign up', async () => {
  await openMarketplace();
  openApp();
  await shows('AppDrawer', 'SignUp', 'SignUpTest');
  // Goes straight to the host's tabs, where a user without an id gets the signed-out table.
  navigate(['AppDrawer', 'Host', 'HostTabs', 'Chat']);
  expect(await screen.findByText('Create a free account to start using Fennock')).toBeTruthy();
});

test('a link to a tab that this guest does not have opens the first one', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Set before the app opens, so that the group is already there when the user is first read.
  marketplace.people[0]!.testGroups = { appPlaymatesMobile: true };
  openApp();
  await shows(...GUEST_HOME);
  // Leaves the home tab first. Otherwise the last check would pass even if the link did nothing.
  navigate([...GUEST_HOME.slice(0, 3), 'Account']);
  navigate([...GUEST_HOME.slice(0, 3), 'Playmates', 'PlaymatesMatching']);
  await shows(...GUEST_HOME);
});

test('without an answer on test groups guest mode and the membership open all the same', async () => {
  await openMarketplace('guest@fennock.example');
  // The draw takes an error as an answer too and runs with an empty list, so the wait for the
  // groups ends.
  cutOff('probabilities');
  openApp();
  await shows(...GUEST_HOME);
  navigate(['AppDrawer', 'Guest', 'Roamcard']);
  // Four levels are the drawer, guest mode, the membership's navigator and one screen in it; which
  // screen that is stays open.
  await waitFor(() => expect(focusedPath()).toHaveLength(4));
});

test('without a network a signed-in person can try again, and is not asked to sign up', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  // Cuts two operations at once; the returned function restores them.
  const reconnect = cutOff('GetUser', 'apiKeys');
  // The stored session is what tells a returning person from a new one while the user can't be
  // read.
  await storeSession({ userToken: 'token' });
  openApp();

  // This first try happens while still cut off, so the button has to come back for the second one.
  fireEvent.press(await screen.findByText('Try again'));
  reconnect();
  // Now the network answers, and the same button leads to the home screen.
  fireEvent.press(await screen.findByText('Try again'));
  await shows(...GUEST_HOME);
  // Trying again has to ask for the keys as well, not only for the user.
  expect(requests).toContainEqual({ name: 'apiKeys', variables: {} });
});

// Differs from the test above in that the user has been read once before the connection fails.
test('a user who cannot be read again stays where they are', async () => {
  await openMarketplace('guest@fennock.example');
  openApp();
  await shows(...GUEST_HOME);
  navigate(['AppDrawer', 'Guest', 'SupportMenu']);
  cutOff('GetUser');
  // The refetch is expected to fail, so its rejection is swallowed; act lets the components take
  // in the result before the path is checked.
  await act(() => graphqlClient.refetchQueries({ include: ['GetUser'] }).catch(() => undefined));
  expect(focusedPath()).toEqual(['AppDrawer', 'Guest', 'SupportMenu']);
});
