import type { FunctionComponent, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Shows the page before; false when there is none. */
  goBack: () => boolean;
}

interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  /** A page's address, which is opened without cookies of earlier times, or a page itself. */
  source: { uri: string } | { html: string };
  userAgent?: string;
  /** Script for every page: one that runs before the page's own, and one for when it has loaded. */
  scriptAtStart?: string;
  scriptAtEnd?: string;
  /** A page speaks to the app by `window.ReactNativeWebView.postMessage(text)`. */
  onMessage: (text: string, origin: string) => void;
}

/** Shows web pages inside the app. */
export type WebViewType = FunctionComponent<WebViewProps>;
