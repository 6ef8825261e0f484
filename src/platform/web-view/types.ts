import type { FunctionComponent, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Shows the page before; false when there is none. */
  goBack: () => boolean;
}

export interface PageChange {
  /** Where the page is, if that is known: a browser learns it only from pages that tell it. */
  address?: string;
  loading: boolean;
}

interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  /** A page's address, which is opened without cookies of earlier times, or a page itself. */
  source: { uri: string } | { html: string };
  userAgent?: string;
  /** Opens links of every scheme in here; else those that aren't for web pages go to other apps. */
  keepsAllLinks?: boolean;
  /** Script for every page: one that runs before the page's own, and one for when it has loaded. */
  scriptAtStart?: string;
  scriptAtEnd?: string;
  /** A page speaks to the app by `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string, origin: string) => void;
  /** One page may report several changes. */
  onPageChange?: (change: PageChange) => void;
}

/** Shows web pages inside the app. */
export type WebViewType = FunctionComponent<WebViewProps>;
