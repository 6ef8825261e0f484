/*
 * Runs the Playmates tab as a stack that opens on the matching deck or on the start screen, as
 * `firstPlaymatesScreen` decides from the user. The params of the tab's route are handed on to
 * `Stack`.
 */
import { useGetUser } from '@/data/operations/people/currentUser';
import { defaultScreenOptions, noHeaderOptions } from '@/flows/headers/headerOptions';
import type { PlaymatesParams } from '../../routes/playmates';
import { firstPlaymatesScreen } from '../firstScreens';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';

const ROUTES: RouteTable<PlaymatesParams> = {
  PlaymatesStart: {
    screen: () => require('@/sections/playmates/start/PlaymatesStartScreen').PlaymatesStartScreen,
    options: noHeaderOptions,
    inherits: true,
  },
  PlaymatesMatching: {
    screen: () => require('@/sections/playmates/deck/PlaymatesMatchingScreen').PlaymatesMatchingScreen,
    options: noHeaderOptions,
    inherits: true,
  },
  DogProfile: {
    screen: () => require('@/sections/playmates/profile/DogProfileScreen').DogProfileScreen,
    options: noHeaderOptions,
    inherits: true,
  },
  DogsPhotosList: {
    screen: () => require('@/sections/playmates/profile/DogsPhotosListScreen').DogsPhotosListScreen,
    options: noHeaderOptions,
    inherits: true,
  },
};

export const PlaymatesNavigator = ({ route }: ScreenProps) => {
  // No loader is needed here, because the tabs above are not shown until the user has loaded. The
  // choice holds for as long as the stack is mounted: accepting the rules later does not by itself
  // move anyone to PlaymatesMatching.
  const { user } = useGetUser();
  return (
    <Stack
      routes={ROUTES}
      initialRouteName={firstPlaymatesScreen(user)}
      screenOptions={defaultScreenOptions}
      params={route.params}
    />
  );
};
