/*
 * Loads a spot by the id in the route's params and mounts `SpotCalendarScreen` once there is one,
 * handing it the full spot and `createdFrom` as its own params.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetSpot } from '@/data/operations/spots/spots';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { SpotCalendarScreen } from './SpotCalendarScreen';

const NOT_FOUND = { message: 'The server has no such spot.' };

/** The calendar behind a link, which knows no more of the spot than its id. */
export const SpotCalendarLoader = ({ route, navigation }: GuestScreenProps<'SpotCalendarLoader'>) => {
  const { spot: known, createdFrom } = route.params.details;
  // The default covers an answer with neither spot nor error, so `error.message` can be read on
  // each render; the screen gets the error only when nothing is loading and no spot came.
  const { spot, loading, error = NOT_FOUND, refetch } = useGetSpot(known.id);
  return (
    <LoaderScreen
      loading={loading}
      error={loading || spot ? undefined : error}
      crashReport={`Spot calendar, spot_id: ${known.id}, ${error.message}`}
      onRetryPress={refetch}
    >
      {spot && <SpotCalendarScreen route={{ params: { spot, createdFrom } }} navigation={navigation} />}
    </LoaderScreen>
  );
};
