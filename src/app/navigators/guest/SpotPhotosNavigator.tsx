/*
 * Runs a spot's page and the screens reached from it as one stack, which guest mode opens as
 * `SpotDetails`. The params of that outer route are handed on to `Stack`, and the two entries for
 * the page itself are marked `inherits`, while the others are not.
 */
import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { presentScreenOptions } from '../../headers/screenHeaders';
import { photoListOptions, photoViewerOptions, spotHeaderOptions } from '../../headers/spotHeaders';
import type { SpotPhotosParams } from '../../routes/spotPhotos';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';

/**
 * Shared by the two route names of the page, so that both load the same component. The `require`
 * runs when the function is called, not when the table is built.
 */
const spotPage = () => require('@/sections/spot/page/SpotDetailsScreen').SpotDetailsScreen;

const ROUTES: RouteTable<SpotPhotosParams> = {
  // Links open the page under a name of its own.
  SpotDetailsLoader: { screen: spotPage, options: spotHeaderOptions, inherits: true },
  SpotDetailsScreen: { screen: spotPage, options: spotHeaderOptions, inherits: true },
  PhotosList: {
    screen: () => require('@/sections/spot/photos/PhotosListScreen').PhotosListScreen,
    options: photoListOptions,
  },
  PhotoViewer: {
    screen: () => require('@/sections/spot/photos/PhotoViewerScreen').PhotoViewerScreen,
    options: photoViewerOptions,
  },
  BookingPolicies: {
    screen: () => require('@/sections/spot/policies/BookingPoliciesScreen').BookingPoliciesScreen,
    options: backHeaderOptions('Booking policies'),
  },
  SpotReviews: {
    screen: () => require('@/sections/spot/all-reviews/SpotReviewsScreen').SpotReviewsScreen,
    options: backHeaderOptions('All reviews'),
  },
  SpotReviewsPhoto: {
    screen: () => require('@/sections/spot/photos/SpotReviewsPhotoScreen').SpotReviewsPhotoScreen,
    options: backHeaderOptions(''),
  },
  Amenities: {
    screen: () => require('@/sections/spot/all-amenities/AllAmenitiesScreen').AllAmenitiesScreen,
    options: backHeaderOptions('Amenities'),
  },
  PresentScreen: {
    screen: () => require('@/sections/spot/distraction/PresentScreen').PresentScreen,
    options: presentScreenOptions,
  },
};

/** A spot's page with its photos, reviews and details. */
export const SpotPhotosNavigator = ({ route }: ScreenProps) => (
  <Stack
    routes={ROUTES}
    initialRouteName="SpotDetailsScreen"
    screenOptions={defaultScreenOptions}
    params={route.params}
  />
);
