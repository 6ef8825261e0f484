import { useEffect, useEffectEvent } from 'react';
import type { HostScreenProps, SpotEditParams } from '@/app/routes';
import { useGetUser } from '@/data/operations/currentUser';
import { useGetHostSpot } from '@/data/operations/hostSpots';
import { replaceCurrentScreenTo } from '@/flows/navigation/stacks';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { NotFound } from '@/ui/feedback/NotFound';

/** Where links to a spot's dashboard arrive. It lets nobody in but the spot's host. */
export const SpotEditDashboardLoader = ({
  route,
  navigation,
}: HostScreenProps<'SpotEditDashboardLoader', SpotEditParams>) => {
  const { id } = route.params.spot;
  const { spot, loading: isLoadingSpot, error: spotError } = useGetHostSpot(id, undefined, 'none');
  const { user, loading: isLoadingUser, error: userError } = useGetUser();
  const isOwn = !!spot?.host?.id && spot.host.id === user?.id;

  const openDashboard = useEffectEvent(() => {
    if (spot) replaceCurrentScreenTo(navigation, { name: 'SpotEditDashboard', params: { spot } });
  });
  useEffect(() => {
    if (isOwn) openDashboard();
  }, [isOwn]);

  return (
    <LoaderScreen
      loading={isLoadingSpot || isLoadingUser}
      error={spotError ?? (user ? undefined : userError)}
      errorText="Spot can't be loaded"
      crashReport={`Host edit dashboard, spot ID: ${id}`}
    >
      {!isOwn && <NotFound title="Go back" onButtonPress={navigation.goBack} />}
    </LoaderScreen>
  );
};
