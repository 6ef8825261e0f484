import { useGetUser } from '@/data/operations/people/currentUser';
import { logOut } from './logOut';
import { useLogoutContext } from './LogoutProvider';

/** What a "Sign out" does. Until it is done the app shows nothing but a loader. */
export const useSignOut = () => {
  const { user } = useGetUser();
  const logout = useLogoutContext();
  return () => {
    logout?.loggingOutStarted();
    void logOut(user?.id ?? null, () => logout?.loggingOutFinished());
  };
};
