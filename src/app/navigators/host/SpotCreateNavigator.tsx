/*
 * Lays out the two-step stack for a new spot. It starts at PublishSpot, the first route defined;
 * AddSpotStepper hides the stack's header.
 */
import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import type { SpotCreateParams } from '../../routes/spotCreate';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<SpotCreateParams> = {
  PublishSpot: {
    screen: () => require('@/sections/host-spots/publish/PublishSpotScreen').PublishSpotScreen,
    options: backHeaderOptions('Publish spot'),
  },
  AddSpotStepper: {
    screen: () => require('@/sections/host-spots/completion/AddSpotStepper').AddSpotStepper,
    options: { headerShown: false },
  },
};

export const SpotCreateNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
