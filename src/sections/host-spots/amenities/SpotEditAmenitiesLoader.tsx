/*
 * Receives links to the amenities of a spot and leaves the decision to OwnSpotLoader. The spot's
 * host is taken to SpotAmenities; others see NotFound, with a way back for a host and a way to the
 * guest tabs for the rest.
 */
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { useGetUser } from '@/data/operations/people/currentUser';
import { isHost } from '@/data/rules/formats';
import { NotFound } from '@/ui/feedback/NotFound';
import { OwnSpotLoader } from '../OwnSpotLoader';

export const SpotEditAmenitiesLoader = ({
  route,
  navigation,
}: HostScreenProps<'SpotEditAmenitiesLoader', SpotEditParams>) => {
  // Chooses between the two NotFound pages only; ownership is settled in OwnSpotLoader.
  const { user } = useGetUser();
  return (
    <OwnSpotLoader
      id={route.params.spot.id}
      onOwn={({ id }) => navigation.replace('SpotAmenities', { spot: { id } })}
      crashReport="Host edit amenities"
    >
      {isHost(user) ? (
        <NotFound title="Go back" onButtonPress={navigation.goBack} />
      ) : (
        <NotFound
          title="Go home"
          onButtonPress={() => navigation.navigate('Guest', { screen: 'GuestTabs' })}
        />
      )}
    </OwnSpotLoader>
  );
};
