/*
 * Builds the root of the app: gestures, keyboard and providers wrap the navigation, which mounts
 * only once the address is settled. Two chains start on mount without waiting for each other:
 * `prepareStoredItems` followed by `askAhead`, and `settleAddress`. When the navigation is ready,
 * the splash goes, the services start, and from then on a doubt about the session leads to
 * `lookAfterSession`.
 */
import { ApolloProvider } from '@apollo/client/react';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ComponentProps, useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { onSessionDoubt } from '@/data/client/session/sessionDoubts';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { lookAfterSession } from '@/flows/sign-in/endedSession';
import { Palette } from '@/palette';
import { endsEarlyPresses, startWaits } from '@/platform/early-presses';
import { GestureRoot } from '@/platform/gesture-root';
import { KeyboardProvider } from '@/platform/keyboard';
import { splash } from '@/platform/splash';
import { Loader } from '@/ui/feedback/Loader';
import { linking } from './links/linking';
import { settleAddress } from './links/settleAddress';
import { AppNavBarStack } from './navigators/AppNavBarStack';
import { Root, RootScreen } from './navigators/Root';
import { trackScreenView } from './start/activeRoute';
import { allProviders } from './start/allProviders';
import { askAhead } from './start/askAhead';
import { documentTitle } from './start/documentTitle';
import { MultiProvider, type ProviderEntry } from './start/MultiProvider';
import { prepareStoredItems } from './start/prepareStoredItems';
import { startServices } from './start/startServices';

const PROVIDERS: readonly ProviderEntry[] = [[ApolloProvider, { client: graphqlClient }], ...allProviders];

/**
 * With a transparent background, the white of the outermost view shows behind the screens.
 */
const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

/**
 * Key of the route in front at the last change of state. It starts undefined, so the first change
 * to a known route counts as a new screen.
 */
let screenInFront: string | undefined;

const followScreens: ComponentProps<typeof NavigationContainer>['onStateChange'] = (state) => {
  trackScreenView(state);
  // Two visits to a route of the same name have different keys, so the key tells them apart where
  // the name would not.
  const { key } = navigationRef.getCurrentRoute() ?? {};
  // A screen's parameters change the state too.
  if (key !== screenInFront) startWaits();
  screenInFront = key;
};

const onReady = () => {
  splash.hide();
  startServices();
  onSessionDoubt(() => void lookAfterSession());
};

const Pages = () => {
  const [addressSettled, setAddressSettled] = useState(false);
  useEffect(() => {
    void settleAddress().then(() => setAddressSettled(true));
  }, []);

  // The container works out its first screen from the address as it mounts, so it must not mount
  // before the address is settled.
  if (!addressSettled) return <Loader />;
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={THEME}
      linking={linking}
      documentTitle={{ formatter: documentTitle }}
      fallback={<Loader />}
      onStateChange={followScreens}
      onReady={onReady}
    >
      <Root>
        <RootScreen name="AppNavBarStack" getComponent={() => AppNavBarStack} />
      </Root>
    </NavigationContainer>
  );
};

export const App = () => {
  useEffect(() => {
    void prepareStoredItems().then(askAhead);
  }, []);

  return (
    <GestureRoot style={styles.app}>
      <View {...endsEarlyPresses}>
        <KeyboardProvider>
          <MultiProvider providers={PROVIDERS}>
            <StatusBar barStyle="dark-content" />
            <Pages />
          </MultiProvider>
        </KeyboardProvider>
      </View>
    </GestureRoot>
  );
};

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: Palette.white } });
