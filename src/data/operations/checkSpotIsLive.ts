import { showAlert } from '@/platform/alert';
import { graphqlClient } from '../client/graphqlClient';
import { SPOT_LIVE_STATUS } from './spots';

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
