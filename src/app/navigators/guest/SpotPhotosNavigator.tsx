import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import { presentScreenOptions } from '../../headers/screenHeaders';
import { photoListOptions, photoViewerOptions, spotHeaderOptions } from '../../headers/spotHeaders';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { SpotPhotosParams } from '../../routes';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';

const spotPage = () => require('@/sections/spot/page/SpotDetailsScreen').SpotDetailsScreen;

const ROUTES: RouteTable<SpotPhotosParams> = {
  // Links open the page under a name of its own.
  SpotDetailsLoader: { screen: spotPage, options: spotHeaderOptions, inherits: true },
  SpotDetailsScreen: { screen: spotPage, options: spotHeaderOptions, inherits: true },
  PhotosList: { screen: notBuiltYet, options: photoListOptions },
  PhotoViewer: { screen: notBuiltYet, options: photoViewerOptions },
  BookingPolicies: { screen: notBuiltYet, options: backHeaderOptions('Booking policies') },
  SpotReviews: { screen: notBuiltYet, options: backHeaderOptions('All reviews') },
  SpotReviewsPhoto: { screen: notBuiltYet, options: backHeaderOptions('') },
  Amenities: { screen: notBuiltYet, options: backHeaderOptions('Amenities') },
  PresentScreen: { screen: notBuiltYet, options: presentScreenOptions },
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
