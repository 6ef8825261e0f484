/*
 * Draws the stack of screens that lie over the rest of the app, on transparent cards without a
 * header, so that what is beneath stays in sight. While this navigator has the focus, Escape goes
 * back by one screen through the shared `navigationRef`.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { catchEscape } from '@/platform/back';
import type { ModalParams } from '../routes/modals';
import { type RouteTable, Stack } from './Stack';

/**
 * `Stack` gets no `initialRouteName` from here, so the order counts: the first line is what it
 * falls back on when no screen is named.
 */
const ROUTES: RouteTable<ModalParams> = {
  AvailabilityForm: {
    screen: () => require('@/sections/search/favorites/AvailabilityFormScreen').AvailabilityFormScreen,
  },
  SearchFilter: {
    screen: () => require('@/sections/search/filters/sheet/SearchFiltersScreen').SearchFiltersScreen,
  },
  VisitsFilter: { screen: () => require('@/sections/visits/list/VisitsFilterScreen').VisitsFilterScreen },
  VisitsDateRange: {
    screen: () => require('@/sections/visits/list/VisitsDateRangeScreen').VisitsDateRangeScreen,
  },
  GuestReviewComment: {
    screen: () => require('@/sections/host-reservations/rating/GuestReviewScreen').GuestReviewScreen,
  },
  ReservationGuest: {
    screen: () => require('@/sections/host-reservations/page/ReservationGuestScreen').ReservationGuestScreen,
  },
  SpotDeactivate: {
    screen: () => require('@/sections/host-spots/options/SpotDeactivateScreen').SpotDeactivateScreen,
  },
  SpotEditOptions: {
    screen: () => require('@/sections/host-spots/options/SpotOptionsScreen').SpotOptionsScreen,
  },
  Report: { screen: () => require('@/sections/account/report/ReportScreen').ReportScreen },
  ManagePhotos: {
    screen: () => require('@/flows/manage-photos/ManagePhotosModal').ManagePhotosModal,
  },
  CalendarChangeTime: {
    screen: () => require('@/sections/host-calendar/change-time/ChangeTimeModal').ChangeTimeModal,
  },
  MembershipConfirm: {
    screen: () => require('@/sections/membership/confirmation/MembershipConfirmModal').MembershipConfirmModal,
  },
  CareRequestConfirm: {
    screen: () => require('@/sections/account/support/CareRequestConfirmModal').CareRequestConfirmModal,
  },
  FirstHearList: {
    screen: () => require('@/flows/first-hear/FirstHearListModal').FirstHearListModal,
  },
  AddPhoneNumber: { screen: () => require('@/sections/account/phone-number/AddPhoneNumber').AddPhoneNumber },
  SocialMediaPromotion: {
    screen: () =>
      require('@/sections/account/notifications/SocialMediaPromotionScreen').SocialMediaPromotionScreen,
  },
};

/**
 * With a transparent card and no overlay the stack adds neither a background nor any dimming.
 */
const SCREEN_OPTIONS: StackNavigationOptions = {
  headerShown: false,
  presentation: 'modal',
  cardStyle: { backgroundColor: 'transparent' },
  cardOverlayEnabled: false,
  // One that is opened from another one leaves it in sight.
  detachPreviousScreen: false,
};

/**
 * Kept outside of the component so that it stays the same function: `useFocusEffect` runs again
 * when it is given a new one, which here would be at each render. What `catchEscape` returns is
 * handed on as the cleanup. With one modal opened from another, `goBack` uncovers the first; with
 * a single one, the stack has nothing to pop and the action passes to its parent.
 */
const leaveByEscape = () => catchEscape(() => navigationRef.goBack());

/** The screens that open over everything else. Each draws its own sheet. */
export const ModalsNavigator = () => {
  useFocusEffect(leaveByEscape);
  return <Stack routes={ROUTES} screenOptions={SCREEN_OPTIONS} />;
};
