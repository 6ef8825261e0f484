/*
 * Lays out the outer stack of host mode: one table holds single screens as well as whole
 * navigators, such as the tabs, reservations, payouts and the guest's own navigator. The screens
 * are given as functions with a require inside, so building the table loads none of their modules.
 * A route that holds a navigator mostly hides its header here, because the inner stack sets its
 * own. Options for the whole stack come from a hook that runs with each render of the component.
 */
import {
  backHeaderOptions,
  minHeaderOptions,
  noHeaderOptions,
  webViewOptions,
} from '@/flows/headers/headerOptions';
import { dialogHeaderOptions } from '../../headers/featureHeaders';
import { guestProfileOptions, mentorsHeader, messagesHeader } from '../../headers/screenHeaders';
import type { HostParams } from '../../routes/host';
import { type RouteTable, Stack } from '../Stack';
import { useModeScreenOptions } from '../useModeScreenOptions';

/**
 * The keys are the names that navigation actions use, and some of them come back inside nested
 * navigators, so renaming one means looking at those too. Without an initialRouteName, React
 * Navigation's default is the first route defined, which is why HostTabs should stay on top.
 */
const ROUTES: RouteTable<HostParams> = {
  HostTabs: { screen: () => require('./HostTabsNavigator').HostTabsNavigator, options: minHeaderOptions },
  HostDashboard: {
    // The Home tab shows this same screen; this route puts it on the stack by itself, outside the
    // tabs.
    screen: () => require('@/sections/host-home/dashboard/HostDashboardScreen').HostDashboardScreen,
    options: minHeaderOptions,
  },
  MarketingTips: {
    screen: () => require('@/sections/marketing-tips/MarketingTipsScreen').MarketingTipsScreen,
    options: backHeaderOptions('Marketing tips'),
  },
  HostAcceptRules: {
    screen: () => require('@/sections/host-home/rules/HostRulesScreen').HostRulesScreen,
    options: backHeaderOptions('Review our rules'),
  },
  HostSpots: {
    screen: () => require('@/sections/host-home/spots/HostSpotsScreen').HostSpotsScreen,
    options: backHeaderOptions('My spots'),
  },
  HostCalendar: {
    // The name is also that of the first screen inside. Parameters for that screen have to be
    // nested under screen and params, or they stop at this level.
    screen: () => require('./HostCalendarNavigator').HostCalendarNavigator,
    options: noHeaderOptions,
  },
  SingleChat: {
    // React Navigation merges initialParams under the parameters passed by the caller, so a caller
    // may open a chat without naming the mode. The key here is isHostMode, while the chat list
    // below takes isHosting.
    screen: () => require('@/sections/chat/conversation/ChatSingleLoader').ChatSingleLoader,
    options: dialogHeaderOptions,
    initialParams: { isHostMode: true },
  },
  Messages: {
    // The same list as in the Chat tab, with the same parameter, but with a header, which the tabs
    // turn off.
    screen: () => require('@/sections/chat/list/AllChatsScreen').AllChatsScreen,
    options: messagesHeader,
    initialParams: { isHosting: true },
  },
  HostCancelReservation: {
    screen: () =>
      require('@/sections/host-reservations/cancel/HostCancelReservationScreen').HostCancelReservationScreen,
    options: backHeaderOptions('Cancel reservation'),
  },
  HostMentor: {
    screen: () => require('@/sections/host-home/mentors/HostMentorScreen').HostMentorScreen,
    options: mentorsHeader,
  },
  Reservations: {
    screen: () => require('./HostReservationsNavigator').HostReservationsNavigator,
    options: noHeaderOptions,
  },
  HostWebView: {
    screen: () => require('../../web-views/WebViewScreen').WebViewScreen,
    options: webViewOptions,
  },
  SpotEdit: { screen: () => require('./SpotEditNavigator').SpotEditNavigator, options: noHeaderOptions },
  PublishSpot: {
    // SpotCreateNavigator has a PublishSpot too. An action from inside that stack is handled there
    // first, so this one serves callers outside it.
    screen: () => require('@/sections/host-spots/publish/PublishSpotScreen').PublishSpotScreen,
    options: backHeaderOptions('Publish spot'),
  },
  SpotCreate: {
    screen: () => require('./SpotCreateNavigator').SpotCreateNavigator,
    options: noHeaderOptions,
  },
  Payouts: { screen: () => require('./HostPayoutsNavigator').HostPayoutsNavigator, options: noHeaderOptions },
  GuestView: { screen: () => require('../guest/GuestNavigator').GuestNavigator, options: noHeaderOptions },
  GuestProfile: {
    screen: () => require('@/sections/account/profile/GuestProfileScreen').GuestProfileScreen,
    options: guestProfileOptions,
  },
  BroadcastMessages: {
    screen: () => require('@/sections/chat/broadcast/BroadcastMessages').BroadcastMessages,
    options: backHeaderOptions('Broadcast message'),
  },
  HostReviews: {
    screen: () => require('@/sections/host-reservations/reviews/HostReviewsScreen').HostReviewsScreen,
    options: backHeaderOptions('Reviews by guests'),
  },
  HostReviewsTest: {
    screen: () => require('@/sections/host-reservations/reviews/HostReviewsScreenTest').HostReviewsScreenTest,
    options: backHeaderOptions('Reviews'),
  },
  SpotReviewsPhoto: {
    // The empty title leaves the header with no text of its own.
    screen: () => require('@/sections/spot/photos/SpotReviewsPhotoScreen').SpotReviewsPhotoScreen,
    options: backHeaderOptions(''),
  },
  AddPhoneNumber: {
    screen: () => require('@/sections/account/phone-number/AddPhoneNumberScreen').AddPhoneNumberScreen,
    options: backHeaderOptions('Add your phone number'),
  },
  SpotDetails: { screen: () => require('../guest/SpotPhotosNavigator').SpotPhotosNavigator },
  HostAnalytics: {
    screen: () => require('@/sections/host-home/analytics/HostAnalytics').HostAnalytics,
    options: backHeaderOptions('Analytics'),
  },
  Community: {
    screen: () => require('@/sections/host-home/community/CommunityScreen').CommunityScreen,
    options: backHeaderOptions('Community'),
  },
  CareRequest: {
    screen: () => require('@/sections/account/support/CareRequestScreen').CareRequestScreen,
    options: backHeaderOptions('Contact support'),
  },
  SupportMenu: {
    screen: () => require('@/sections/account/support/SupportMenuScreen').SupportMenuScreen,
    options: backHeaderOptions('Get support'),
  },
};

/** All of host mode. */
export const HostNavigator = () => <Stack routes={ROUTES} screenOptions={useModeScreenOptions()} />;
