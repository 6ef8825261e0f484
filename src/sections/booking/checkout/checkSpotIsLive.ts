import { graphqlClient } from '@/data/client/graphqlClient';
import { SPOT_LIVE_STATUS } from '@/data/operations/spots/spots';
import { showAlert } from '@/platform/alert';

/** Whether the spot can be booked at this moment, so the answer always comes from the server. */
export const checkSpotIsLive = async (id: string, navigation: { popToTop: () => void }) => {
  const { data } = await graphqlClient.query({
    query: SPOT_LIVE_STATUS,
    variables: { id },
    fetchPolicy: 'no-cache',
  });
  const live = data?.spot?.live ?? false;
  if (!live)
    showAlert('Sorry', 'Spot is unavailable for booking. Please select another spot', [
      { text: 'OK', style: 'cancel', onPress: () => navigation.popToTop() },
    ]);
  return live;
};
