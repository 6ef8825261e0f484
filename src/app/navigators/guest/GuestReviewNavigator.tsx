import { defaultScreenOptions, webViewOptions } from '@/flows/headers/headerOptions';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { GuestReviewParams } from '../../routes';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<GuestReviewParams> = {
  Review: { screen: notBuiltYet, options: webViewOptions },
  ReviewLoader: { screen: notBuiltYet, options: webViewOptions },
  CompletedReview: { screen: notBuiltYet, options: webViewOptions },
  ShareReview: { screen: notBuiltYet, options: webViewOptions },
};

export const GuestReviewNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
