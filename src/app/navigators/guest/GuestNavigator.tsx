/*
 * Holds the outer stack of guest mode: a table from route name to screen and header options, which
 * `GuestNavigator` hands to the shared `Stack` once the user has loaded. Some entries are single
 * screens, others are navigators with routes of their own, such as the tabs, sign-in or a spot's
 * page. Screens are given as functions around `require`, so a module is loaded when its function
 * is called and not when the table is built. `GuestParams` types the table, which keeps route
 * names and their params in step with the code that navigates.
 */
import { TransitionPresets } from '@react-navigation/stack';
import { useGetUser } from '@/data/operations/people/currentUser';
import { DEFAULT_DELTA } from '@/data/rules/constants';
import {
  backHeaderOptions,
  defaultScreenOptions,
  minHeaderOptions,
  noHeaderOptions,
  webViewOptions,
} from '@/flows/headers/headerOptions';
import { TitleFilterHeader } from '@/flows/headers/TitleFilterHeader';
import { inPlaceInterpolator, modalBehaviourOption } from '@/flows/headers/transitions';
import { os } from '@/platform/os';
import { Loader } from '@/ui/feedback/Loader';
import { dialogHeaderOptions, searchHeaderOptions } from '../../headers/featureHeaders';
import { pageOrSheet } from '../../headers/pageOrSheet';
import { editDogOptions, guestProfileOptions, myDogsOptions } from '../../headers/screenHeaders';
import type { GuestParams } from '../../routes/guest';
import { type RouteEntry, type RouteTable, Stack } from '../Stack';
import { useModeScreenOptions } from '../useModeScreenOptions';

/**
 * Params for opening the spot alerts without a search at hand: no filters, and a position whose
 * latitude and longitude are null. The same object serves both alert routes, so a screen must copy
 * it before changing anything.
 */
const ANYWHERE = {
  searchFilter: {},
  userPosition: { latitude: null, longitude: null, ...DEFAULT_DELTA },
};

// A link opens it under a name of its own.
const spotAlerts: RouteEntry<GuestParams['SearchNotification']> = {
  // Both `SearchNotification` and `SearchNotificationLoader` use this entry, so a change here
  // reaches the two of them. React Navigation lays passed params over `initialParams` key by key:
  // a caller that sends just a `searchFilter` still gets the position from `ANYWHERE`.
  screen: () => require('@/sections/search/alerts/SearchNotificationScreen').SearchNotificationScreen,
  options: backHeaderOptions('New spot alerts'),
  initialParams: ANYWHERE,
};

/**
 * GuestTabs has to stay first, for a stack without an `initialRouteName` opens on the first route
 * it is given. Entries without options go by the `screenOptions` of the stack alone.
 */
const ROUTES: RouteTable<GuestParams> = {
  GuestTabs: { screen: () => require('./GuestTabsNavigator').GuestTabsNavigator, options: noHeaderOptions },
  Login: { screen: () => require('../LoginNavigator').LoginNavigator },
  LoginModal: { screen: () => require('../LoginNavigator').LoginNavigator, options: webViewOptions },
  SpotDetails: {
    // The preset gives the card the iOS slide from the right on other platforms too.
    screen: () => require('./SpotPhotosNavigator').SpotPhotosNavigator,
    options: TransitionPresets.SlideFromRightIOS,
  },
  SpotMembership: { screen: () => require('./GuestMembershipNavigator').GuestMembershipNavigator },
  Roamcard: { screen: () => require('./GuestRoamcardNavigator').GuestRoamcardNavigator },
  SpotReview: {
    screen: () => require('./GuestReviewNavigator').GuestReviewNavigator,
    // A swipe would leave all the steps at once, with what was typed.
    options: { gestureEnabled: false },
  },
  ReservationModify: { screen: () => require('./ReservationModifyNavigator').ReservationModifyNavigator },
  Search: {
    // The Explore tab has this screen as well. As a route of the outer stack it opens over the
    // tabs, not inside them.
    screen: () => require('@/sections/search/results/SearchScreen').SearchScreen,
    options: searchHeaderOptions,
  },
  SearchPlaces: {
    // The interpolator is added after the header options, so it decides how the card moves even if
    // those should bring one of their own.
    screen: () => require('@/sections/search/places/SearchPlacesScreen').SearchPlacesScreen,
    options: { ...minHeaderOptions, cardStyleInterpolator: inPlaceInterpolator },
  },
  ReservationInvitation: {
    screen: () =>
      require('@/sections/visits/invitation/ReservationInvitationScreen').ReservationInvitationScreen,
    options: minHeaderOptions,
  },
  SearchNotification: spotAlerts,
  SearchNotificationLoader: spotAlerts,
  SpotCalendar: {
    screen: () => require('@/sections/booking/calendar/SpotCalendarScreen').SpotCalendarScreen,
    options: pageOrSheet(backHeaderOptions('Book your visit')),
  },
  SpotCalendarLoader: {
    screen: () => require('@/sections/booking/calendar/SpotCalendarLoader').SpotCalendarLoader,
    options: backHeaderOptions('Book your visit'),
  },
  FavoritesScreen: {
    screen: () => require('@/sections/search/favorites/FavoritesScreen').FavoritesScreen,
    options: {
      ...defaultScreenOptions,
      // Set after the spread, so it replaces a `header` from the default options. It passes the
      // header props on, since a custom header gets its navigation and route from them.
      header: (props) => <TitleFilterHeader {...props} title="My favorites" />,
    },
  },
  GuestProfile: {
    screen: () => require('@/sections/account/profile/GuestProfileScreen').GuestProfileScreen,
    options: guestProfileOptions,
  },
  CreateHostProfile: {
    screen: () => require('@/sections/host-home/landing/CreateHostProfile').CreateHostProfile,
    options: backHeaderOptions('Host with Fennock'),
  },
  DeleteProfile: {
    screen: () => require('@/sections/account/deletion/DeleteProfileScreen').DeleteProfileScreen,
    options: backHeaderOptions('Delete my account'),
  },
  MyDogs: {
    screen: () => require('@/sections/dogs/list/DogsScreen').DogsScreen,
    options: myDogsOptions,
  },
  EditDog: {
    screen: () => require('@/sections/dogs/editor/EditDogScreen').EditDogScreen,
    options: editDogOptions,
  },
  GuestReservationLoader: {
    screen: () => require('@/sections/visits/page/GuestReservationLoader').GuestReservationLoader,
  },
  GuestReservation: {
    // Where both objects set the same option, `minHeaderOptions` wins, being spread last. Swapping
    // them could change the header.
    screen: () => require('@/sections/visits/page/GuestReservationScreen').GuestReservationScreen,
    options: { ...modalBehaviourOption, ...minHeaderOptions },
  },
  CancelReservation: {
    screen: () => require('@/sections/visits/cancel/CancelReservationScreen').CancelReservationScreen,
    options: backHeaderOptions('Cancel visit'),
  },
  SpotRules: {
    screen: () => require('@/sections/spot/rules/SpotRulesScreen').SpotRulesScreen,
    options: backHeaderOptions('Rules'),
  },
  Extras: {
    screen: () => require('@/sections/spot/extras/AllExtrasScreen').AllExtrasScreen,
    options: backHeaderOptions('Extras'),
  },
  UserProfile: {
    screen: () => require('@/sections/account/public-profile/UserProfileScreen').UserProfileScreen,
    options: backHeaderOptions(''),
  },
  Booking: { screen: () => require('./Booking').Booking },
  SingleChat: {
    screen: () => require('@/sections/chat/conversation/ChatSingleLoader').ChatSingleLoader,
    options: dialogHeaderOptions,
  },
  Confirmation: {
    screen: () => require('@/sections/auth/confirmation/ConfirmationScreen').ConfirmationScreen,
    options: noHeaderOptions,
  },
  ConfirmationLoader: {
    screen: () => require('@/sections/auth/confirmation/ConfirmationLoader').ConfirmationLoader,
    options: noHeaderOptions,
  },
  PhoneNumberConfirmation: {
    screen: () =>
      require('@/sections/auth/confirmation/PhoneNumberConfirmationScreen').PhoneNumberConfirmationScreen,
    options: noHeaderOptions,
  },
  Payments: { screen: () => require('./Payments').Payments },
  NotificationSettings: {
    screen: () =>
      require('@/sections/account/notifications/NotificationSettingsScreen').NotificationSettingsScreen,
    options: backHeaderOptions('Notifications'),
  },
  CareRequest: {
    screen: () => require('@/sections/account/support/CareRequestScreen').CareRequestScreen,
    options: backHeaderOptions('Contact support'),
  },
  BroadcastMessages: {
    screen: () => require('@/sections/chat/broadcast/BroadcastMessages').BroadcastMessages,
    options: backHeaderOptions('Broadcast message'),
  },
  SupportMenu: {
    screen: () => require('@/sections/account/support/SupportMenuScreen').SupportMenuScreen,
    options: backHeaderOptions('Get support'),
  },
  PlaymatesOnboarding: {
    screen: () => require('./PlaymatesOnboardingNavigator').PlaymatesOnboardingNavigator,
  },
};

/** All of guest mode. A host has a second one, to look at guests and at their own spot as guests see it. */
export const GuestNavigator = () => {
  // Both hooks run before the early return, as React needs the same hooks in the same order on
  // each render.
  const { loading } = useGetUser();
  const screenOptions = useModeScreenOptions();
  // The stack is not mounted before the user is known. The navigators below can therefore pick
  // their first screen from a loaded user; PlaymatesOnboarding relies on this, having no loader
  // itself.
  if (loading) return <Loader />;
  // On iOS the screens beneath the top one stay attached to the view hierarchy; elsewhere the
  // inactive ones are detached, which saves memory.
  return <Stack routes={ROUTES} screenOptions={screenOptions} detachInactiveScreens={os !== 'ios'} />;
};
