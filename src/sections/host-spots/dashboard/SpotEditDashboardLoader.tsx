/*
 * Goes from a spot's id in the route params to its dashboard. Once OwnSpotLoader hands over the
 * spot, this route is replaced and not pushed upon, so going back doesn't land on the loader
 * again.
 */
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { NotFound } from '@/ui/feedback/NotFound';
import { OwnSpotLoader } from '../OwnSpotLoader';

export const SpotEditDashboardLoader = ({
  route,
  navigation,
}: HostScreenProps<'SpotEditDashboardLoader', SpotEditParams>) => (
  <OwnSpotLoader
    id={route.params.spot.id}
    onOwn={(spot) => navigation.replace('SpotEditDashboard', { spot })}
    crashReport="Host edit dashboard"
  >
    <NotFound title="Go back" onButtonPress={navigation.goBack} />
  </OwnSpotLoader>
);
