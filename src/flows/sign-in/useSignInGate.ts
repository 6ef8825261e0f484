import { useNavigation } from '@react-navigation/native';
import { useUserId } from '@/data/operations/currentUser';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '../navigation/types';
import { closeLoginModal } from './closeLoginModal';
import { openLoginWithPostActions } from './postActions';

/** Until the screen below the sign-in shows again. */
const CLOSING_TIME = 200;

/**
 * Runs an action at once for a signed-in person, and for others after they have signed in over the screen, which
 * stays as it was. What the action changes may be another by then: it reads it when it runs.
 */
export const useSignInGate = (createdFrom: CreatedFrom) => {
  const navigation = useNavigation<Navigation>();
  const { userId } = useUserId();
  return (action: () => void) => {
    if (userId) return action();
    openLoginWithPostActions(navigation, {
      createdFrom,
      fromReviews: true,
      onSignIn: () => {
        closeLoginModal();
        setTimeout(action, CLOSING_TIME);
      },
    });
  };
};
