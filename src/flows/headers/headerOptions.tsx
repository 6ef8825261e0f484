import type { StackNavigationOptions } from '@react-navigation/stack';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { BackTitleHeader } from './BackTitleHeader';
import { CloseTitleHeader } from './CloseTitleHeader';
import { ModalHeader } from './ModalHeader';
import { TopSpacer } from './TopSpacer';
import { modalBehaviourOption } from './transitions';

// Screen options that routes share, so that screens of a kind have the same header, card and transition.

// Without the `flex` a browser lets a card grow with its screen, which then can't be scrolled.
const cardStyle = { flex: 1, backgroundColor: Palette.white };

export const defaultScreenOptions: StackNavigationOptions = { headerShown: true, cardStyle };

/** The platform's own header. */
export const defaultHeaderOptions: StackNavigationOptions = {
  title: '',
  headerBackTitle: 'Back',
  headerTintColor: Palette.primaryGreen500,
  headerShadowVisible: false,
  cardStyle,
};

export const noHeaderOptions: StackNavigationOptions = { ...defaultScreenOptions, headerShown: false };

export const minHeaderOptions: StackNavigationOptions = {
  ...defaultScreenOptions,
  header: () => <TopSpacer />,
  // Else the navigation takes it for higher, and draws the screen again once it has measured it.
  headerStyle: { height: initialWindowMetrics?.insets.top ?? 0 },
};

export const webViewOptions: StackNavigationOptions = { ...modalBehaviourOption, ...noHeaderOptions };

export const modalWithHeaderOptions: StackNavigationOptions = { ...modalBehaviourOption, headerShown: true };

/** Back and a title; an empty one leaves it to the screen. */
export const backHeaderOptions = (title: string): StackNavigationOptions => ({
  ...defaultScreenOptions,
  title,
  header: (props) => <BackTitleHeader {...props} title={title} />,
});

export const modalHeaderOptions = (title: string): StackNavigationOptions => ({
  ...defaultScreenOptions,
  presentation: 'modal',
  title,
  header: (props) => <ModalHeader {...props} title={title} />,
});

export const createHostSpotOptions = (): StackNavigationOptions => ({
  ...defaultScreenOptions,
  header: (props) => <CloseTitleHeader {...props} title="Host" />,
});
