import type { GuestParams } from './guest';
import type { HostParams } from './host';
import type { LoginParams } from './login';
import type { ModalParams } from './modals';
import type { Nested, Params } from './params';
import type { WebViewParams } from './shared';

// Every route of the app has its parameters in this folder, one list per navigator. Types only: features import them
// to open each other's screens by name. What each route shows stands in src/app/navigators.

export type RootParams = {
  /** Another person's pages have another `session`. */
  AppNavBarStack: Nested<AppNavBarParams> & { session?: number };
};

export type AppNavBarParams = {
  AppDrawer: Nested<DrawerParams>;
  Modals: Nested<ModalParams>;
  RootWebView: WebViewParams;
  ChatBotWebView: Params<{ onBack?: () => void }>;
  /** Over everything, when a session has ended elsewhere. */
  SignInAgain: Nested<LoginParams>;
};

/** Beside them, in a development build only. */
export type DevelopmentParams = {
  Gallery: undefined;
  GalleryPage: { pageTitle: string };
  DevelopmentMenu: undefined;
};

export type DrawerParams = {
  Guest: Nested<GuestParams>;
  Host: Nested<HostParams>;
  SignUp: Nested<LoginParams>;
};
