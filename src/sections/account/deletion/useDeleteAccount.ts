import { CommonActions } from '@react-navigation/native';
import { answerOrFind } from '@/data/client/lostAnswers';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useDeleteUser } from '@/data/operations/people/account';
import { hasSessionEnded } from '@/data/operations/people/hasSessionEnded';
import { modeNavigator, navigationRef } from '@/flows/navigation/navigationRef';
import { expectingEnd, lookAfterSession } from '@/flows/sign-in/endedSession';
import { logOut } from '@/flows/sign-out/logOut';
import { useLogoutContext } from '@/flows/sign-out/LogoutProvider';

/** Deletes the account for good and signs out. Meanwhile a loader stands in the place of all screens. */
export const useDeleteAccount = () => {
  const { deleteUser } = useDeleteUser();
  const logout = useLogoutContext();
  const { run } = useOneAtATime();

  const deleteAndLeave = async () => {
    const screens = modeNavigator();
    logout?.loggingOutStarted();
    const wasInSession = !(await hasSessionEnded());
    const send = async () => (await deleteUser()).data?.deleteUser;
    try {
      // The session goes with the account.
      const look = async () => wasInSession && hasSessionEnded();
      await answerOrFind(send(), { look, readAgain: [], isRemoval: true });
    } catch (error) {
      // The person goes on where they were.
      navigationRef.dispatch(CommonActions.navigate('AppDrawer', { state: screens }));
      logout?.loggingOutFinished();
      throw error;
    }
    await logOut(null, () => logout?.loggingOutFinished());
  };

  return async () => {
    if (!(await run(() => expectingEnd(deleteAndLeave)))) await lookAfterSession();
  };
};
