import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { isDev } from '@/data/client/environment';
import { webViewOptions } from '@/flows/headers/headerOptions';
import { modalInterpolator } from '@/flows/headers/transitions';
import type * as Development from '../development/developmentRoutes';
import type { AppNavBarParams } from '../routes/root';
import { type RouteTable, Stack } from './Stack';

const ROUTES: RouteTable<AppNavBarParams> = {
  AppDrawer: { screen: () => require('./AppDrawer').AppDrawer },
  Modals: {
    screen: () => require('./ModalsNavigator').ModalsNavigator,
    options: {
      presentation: 'modal',
      cardStyle: { backgroundColor: 'transparent' },
      cardStyleInterpolator: modalInterpolator,
      cardOverlayEnabled: true,
      detachPreviousScreen: false,
    },
  },
  RootWebView: { screen: () => require('../web-views/WebViewScreen').WebViewScreen, options: webViewOptions },
  ChatBotWebView: {
    screen: () => require('../web-views/ChatBotWebView').ChatBotWebView,
    options: webViewOptions,
  },
  SignInAgain: {
    screen: () => require('./SignInAgainNavigator').SignInAgainNavigator,
    options: webViewOptions,
  },
};

// Asked here and in these words, for the bundler then leaves the screens out of a release and of what testers have on
// their phones.
const developmentRoutes =
  __DEV__ || (process.env.EXPO_OS === 'web' && process.env.EXPO_PUBLIC_ENVIRONMENT !== 'prod')
    ? (require('../development/developmentRoutes') as typeof Development).developmentRoutes
    : undefined;

const SCREEN_OPTIONS: StackNavigationOptions = {
  headerShown: false,
  presentation: 'modal',
  cardStyle: { backgroundColor: 'transparent' },
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  cardOverlayEnabled: false,
};

/** The top of the app: its modes, and what opens over them. */
export const AppNavBarStack = () => (
  <Stack routes={isDev ? { ...ROUTES, ...developmentRoutes } : ROUTES} screenOptions={SCREEN_OPTIONS} />
);
