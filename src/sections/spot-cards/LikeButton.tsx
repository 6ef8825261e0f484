/*
 * Draws the heart of a spot and adds the spot to the favorites or removes it on a press. The
 * button keeps no state of its own for this: the shared favorites query decides both how the heart
 * looks and which mutation a press sends. A signed-out person is led to the login instead, with
 * the like handed over as the action to run after it.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useSharedQuery } from '@/data/client/useSharedQuery';
import { useUserId } from '@/data/operations/people/currentUser';
import {
  ADD_FAV_SPOT,
  GET_FAV_SPOTS,
  likeSportMutation,
  REMOVE_FAV_SPOT,
  updateFavorites,
} from '@/data/operations/spots/favorites';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { openLoginWithPostActions } from '@/flows/sign-in/postActions';
import { Icons } from '@/icons/Icons';
import { IconButton } from '@/ui/buttons/IconButton';

interface LikeButtonProps {
  spotId: string;
  size?: number;
  /** Recorded with a sign-up that the button starts. */
  createdFrom?: CreatedFrom;
  style?: StyleProp<ViewStyle>;
}

/** The hearts change with the server's answer, all of that spot at once. */
const changeFavorites = async (mutation: typeof ADD_FAV_SPOT | typeof REMOVE_FAV_SPOT, id: string) => {
  // Without an optimisticResponse, Apollo calls update only when the result has arrived. If the
  // mutation fails, its rejection skips the refetch and reaches run.
  await graphqlClient.mutate({ mutation, variables: { id }, update: updateFavorites });
  // Not awaited, so the press counts as finished once the mutation is answered.
  void refetch(READ_AGAIN.favorites);
};

const logFailure = (error: unknown) => showErrorDevEnv(error as Error, 'likeMutation');

/** The heart of a spot: filled when it is one of the person's favorites. */
export const LikeButton = ({ spotId, size = 24, createdFrom, style }: LikeButtonProps) => {
  const navigation = useNavigation<Navigation>();
  const { userId } = useUserId();
  const { run } = useOneAtATime(logFailure);
  // The server refuses the question to a person who isn't signed in.
  const { data } = useSharedQuery(GET_FAV_SPOTS, !!userId);
  // False while the list is still loading, and also for a signed-out person, whatever data holds.
  const isFavorite = !!userId && !!data?.favoriteSpots?.some(({ id }) => id === spotId);

  const press = () => {
    crashlyticsLog('on like button press');
    // The action after a sign-in is a like and not a toggle, because isFavorite is always false
    // for a signed-out person.
    if (userId) void run(() => changeFavorites(isFavorite ? REMOVE_FAV_SPOT : ADD_FAV_SPOT, spotId));
    else openLoginWithPostActions(navigation, { createdFrom, onSignIn: () => likeSportMutation(spotId) });
  };

  return (
    <IconButton aria-label="Favorite" aria-selected={isFavorite} onPress={press} style={style}>
      {isFavorite ? <Icons.LikeIcon size={size} color="#EE2762" /> : <Icons.LikeOutlineIcon size={size} />}
    </IconButton>
  );
};
