import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { requestError } from '@/data/client/errors';
import { FastStore } from '@/data/client/fastStore';
import { graphqlClient } from '@/data/client/graphqlClient';
import { FIRST_SCREEN } from '@/data/client/storageKeys';
import { useGetApiKeys } from '@/data/operations/apiKeys';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useLogoutContext } from '@/flows/sign-out/LogoutProvider';
import { useAccessToken } from '@/flows/web-views/useAccessToken';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { useBack } from '@/ui/sheet/layer/useBack';
import { useClearUpBooking } from '../start/useClearUpBooking';
import { useIdentity } from '../start/useIdentity';
import { useStartPayments } from '../start/useStartPayments';
import { firstMode, firstScreen } from './firstScreens';
import { Mode, ModeSwitch } from './ModeSwitch';
import { Unreachable } from './Unreachable';
import { useFirstWait } from './useFirstWait';

const Waiting = () => (
  <View style={styles.page}>
    <Loader />
  </View>
);

/** The server doesn't take the session any more: only a new sign-in helps. */
const isRefusal = (error: unknown) => [401, 403].includes(requestError(error).networkError?.statusCode ?? 0);

/** All that failed with the user, the key for payments too. */
const readAgain = () => graphqlClient.refetchObservableQueries();

const Modes = () => {
  const { user, loading, error } = useGetUser();
  const { loading: loadingKeys } = useGetApiKeys();
  // Without an answer only the device can tell whether somebody is signed in.
  const { accessToken, loading: readingSession } = useAccessToken();
  const mayHaveSession = readingSession || accessToken !== null;
  const isCutOff = !user && error !== undefined && !isRefusal(error) && mayHaveSession;
  const waiting = useFirstWait(loading || loadingKeys || isCutOff);

  const opened = firstScreen(user);
  useEffect(() => {
    if (!waiting) FastStore.setString(FIRST_SCREEN, opened);
  }, [waiting, opened]);

  if (waiting) return isCutOff && accessToken ? <Unreachable onRetry={readAgain} /> : <Waiting />;
  return (
    <ModeSwitch initialRouteName={firstMode(user)}>
      <Mode name="Guest" getComponent={() => require('./guest/GuestNavigator').GuestNavigator} />
      <Mode name="Host" getComponent={() => require('./host/HostNavigator').HostNavigator} />
      <Mode name="SignUp" getComponent={() => require('./LoginNavigator').LoginNavigator} />
    </ModeSwitch>
  );
};

/** Shows guest, host or signed-out mode. After a sign-out all of it starts anew. */
export const AppDrawer = () => {
  useIdentity();
  useStartPayments();
  useClearUpBooking();
  const loggingOut = !!useLogoutContext()?.loggingOut;
  // A browser's "back" and "forward" would open a page of the person who leaves.
  useBack(loggingOut, () => undefined);
  return loggingOut ? <Waiting /> : <Modes />;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
});
