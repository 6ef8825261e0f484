/*
 * Runs the steps for joining Playmates as a stack that opens on the first one still to be done.
 * `firstPlaymatesOnboardingScreen` picks it from the user's first dog, and guest mode has loaded
 * the user before this mounts.
 */
import { useGetUser } from '@/data/operations/people/currentUser';
import { backHeaderOptions, defaultScreenOptions } from '@/flows/headers/headerOptions';
import type { PlaymatesOnboardingParams } from '../../routes/playmates';
import { firstPlaymatesOnboardingScreen } from '../firstScreens';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';

const ROUTES: RouteTable<PlaymatesOnboardingParams> = {
  AddDogInfo: {
    screen: () => require('@/sections/playmates/onboarding/AddDogInfoScreen').AddDogInfoScreen,
    options: backHeaderOptions('Add a dog'),
    inherits: true,
  },
  AddDogPhotos: {
    screen: () => require('@/sections/playmates/onboarding/AddDogPhotosScreen').AddDogPhotosScreen,
    options: backHeaderOptions('Add a dog'),
    inherits: true,
  },
  PlaymatesRules: {
    screen: () => require('@/sections/playmates/onboarding/PlaymatesRulesScreen').PlaymatesRulesScreen,
    options: backHeaderOptions('Review our rules'),
    inherits: true,
  },
};

export const PlaymatesOnboardingNavigator = ({ route }: ScreenProps) => {
  const { user } = useGetUser();
  return (
    <Stack
      routes={ROUTES}
      initialRouteName={firstPlaymatesOnboardingScreen(user)}
      screenOptions={defaultScreenOptions}
      params={route.params}
    />
  );
};
