import { useGetUser } from '@/data/operations/currentUser';
import { defaultScreenOptions, noHeaderOptions } from '@/flows/headers/headerOptions';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { PlaymatesParams } from '../../routes';
import { firstPlaymatesScreen } from '../firstScreens';
import { type RouteTable, type ScreenProps, Stack } from '../Stack';

const ROUTES: RouteTable<PlaymatesParams> = {
  PlaymatesStart: { screen: notBuiltYet, options: noHeaderOptions, inherits: true },
  PlaymatesMatching: { screen: notBuiltYet, options: noHeaderOptions, inherits: true },
  DogProfile: { screen: notBuiltYet, options: noHeaderOptions, inherits: true },
  DogsPhotosList: { screen: notBuiltYet, options: noHeaderOptions, inherits: true },
};

export const PlaymatesNavigator = ({ route }: ScreenProps) => {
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
