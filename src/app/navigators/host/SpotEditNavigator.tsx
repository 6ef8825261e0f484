/*
 * Lays out the stack in which a host edits one spot: the dashboard, the checklist and a screen for
 * each group of settings. Plain screens get a back header with a fixed title, others a header
 * component or options from screenHeaders. The stack names its initial route, so the order of the
 * table doesn't decide where it opens.
 */
import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { TitleActionsHeader } from '@/flows/headers/TitleActionsHeader';
import { TitleInfoHeader } from '@/flows/headers/TitleInfoHeader';
import { SpotChecklistHeader } from '@/sections/host-spots/checklist/SpotChecklistHeader';
import { editAmenityOptions, editPhotosOptions } from '../../headers/screenHeaders';
import type { SpotEditParams } from '../../routes/spotEdit';
import { type RouteTable, Stack } from '../Stack';

/**
 * The tests open these screens with the spot, at least its id, as a parameter. A caller that goes
 * straight to an inner screen should pass it along, since the stack supplies no initial
 * parameters.
 */
const ROUTES: RouteTable<SpotEditParams> = {
  SpotChecklist: {
    screen: () => require('@/sections/host-spots/checklist/SpotChecklistScreen').SpotChecklistScreen,
    options: { header: (props) => <SpotChecklistHeader {...props} /> },
  },
  SpotEditDashboardLoader: {
    // Both loader routes hide the header, while the routes they are named after show one.
    screen: () => require('@/sections/host-spots/dashboard/SpotEditDashboardLoader').SpotEditDashboardLoader,
    options: { headerShown: false },
  },
  SpotEditDashboard: {
    // This is the stack's initial route. Renaming it means changing initialRouteName as well.
    screen: () => require('@/sections/host-spots/dashboard/SpotEditDashboardScreen').SpotEditDashboardScreen,
    options: { header: (props) => <TitleActionsHeader {...props} title="Manage spot" /> },
  },
  SpotEditAmenitiesLoader: {
    screen: () => require('@/sections/host-spots/amenities/SpotEditAmenitiesLoader').SpotEditAmenitiesLoader,
    options: { headerShown: false },
  },
  SpotAmenities: {
    screen: () => require('@/sections/host-spots/amenities/SpotEditAmenitiesScreen').SpotEditAmenitiesScreen,
    options: backHeaderOptions('Spot amenities'),
  },
  EditAmenity: {
    // The options are shared from screenHeaders instead of a fixed title; the tests open this
    // route with a category's name, its amenities and the spot.
    screen: () =>
      require('@/sections/host-spots/amenities/EditAmenityCategoryScreen').EditAmenityCategoryScreen,
    options: editAmenityOptions,
  },
  SpotPriceAndInfo: {
    screen: () => require('@/sections/host-spots/price/SpotPriceAndInfoScreen').SpotPriceAndInfoScreen,
    options: backHeaderOptions('Price and info'),
  },
  SpotDetails: {
    // HostNavigator has a SpotDetails as well, which opens the photos navigator. From inside this
    // stack the name leads here, because React Navigation asks the nearest navigator first.
    screen: () => require('@/sections/host-spots/details/SpotEditDetailsScreen').SpotEditDetailsScreen,
    options: backHeaderOptions('Edit spot details'),
  },
  SpotDiscount: {
    screen: () => require('@/sections/host-spots/discounts/SpotDiscountScreen').SpotDiscountScreen,
    options: backHeaderOptions('Discount codes'),
  },
  CreateDiscount: {
    screen: () => require('@/sections/host-spots/discounts/CreateDiscountScreen').CreateDiscountScreen,
    options: backHeaderOptions('Create discount code'),
  },
  SpotPerformance: {
    screen: () => require('@/sections/host-spots/performance/SpotPerformanceScreen').SpotPerformanceScreen,
    options: { header: (props) => <TitleInfoHeader {...props} title="Spot performance" /> },
  },
  SpotPreferences: {
    screen: () => require('@/sections/host-spots/preferences/SpotPreferencesScreen').SpotPreferencesScreen,
    options: backHeaderOptions('Preferences'),
  },
  SpotPhotosUpdate: {
    screen: () => require('@/sections/host-spots/photos/SpotEditPhotosScreen').SpotEditPhotosScreen,
    options: editPhotosOptions,
  },
};

/** Managing a published spot. */
export const SpotEditNavigator = () => (
  <Stack routes={ROUTES} initialRouteName="SpotEditDashboard" screenOptions={defaultScreenOptions} />
);
