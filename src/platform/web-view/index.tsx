/*
 * Shows an address or given HTML in the native web view and translates its events for the app's
 * callbacks. Navigation events and page messages both refresh a ref that tells whether there is a
 * page to go back to, and the `goBack` offered to the parent reads it. Being a ref, it changes
 * without a new render.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { Palette } from '@/palette';
import type { WebViewType } from './types';

/**
 * An address that can't be parsed gives the text 'null', which is also how the URL standard writes
 * an opaque origin.
 */
const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return 'null';
  }
};

/** The library's own page speaks to developers, of domains and codes. */
const failurePage = () => (
  <View role="alert" style={styles.failure}>
    <Text allowFontScaling={false} style={styles.failureText}>
      This page couldn’t be loaded. Please check your connection.
    </Text>
  </View>
);

export const WebView: WebViewType = ({
  ref,
  source,
  keepsAllLinks,
  scriptAtStart,
  scriptAtEnd,
  onMessage,
  onPageChange,
  ...rest
}) => {
  const view = useRef<NativeWebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    goBack: () => {
      if (canGoBack.current) view.current?.goBack();
      // The answer lets the caller do something else when the view has no earlier page.
      return canGoBack.current;
    },
  }));
  // An address gets an incognito view of its own with an empty cookie header, and is remounted
  // when it changes. HTML has no key, so new HTML goes into the same view.
  const isAddress = 'uri' in source;

  return (
    <NativeWebView
      {...rest}
      // A new address starts with cleared cookies too.
      key={isAddress ? source.uri : undefined}
      ref={view}
      incognito={isAddress}
      originWhitelist={keepsAllLinks ? ['*'] : undefined}
      source={isAddress ? { ...source, headers: { Cookie: '' } } : source}
      injectedJavaScriptBeforeContentLoaded={scriptAtStart}
      injectedJavaScript={scriptAtEnd}
      onNavigationStateChange={({ url, loading, ...state }) => {
        canGoBack.current = state.canGoBack;
        onPageChange?.({ address: url, loading });
      }}
      onError={() => onPageChange?.({ loading: false })}
      renderError={failurePage}
      onMessage={({ nativeEvent }) => {
        // A message carries this state as well, so it is brought up to date before the listener
        // runs and might call `goBack`.
        canGoBack.current = nativeEvent.canGoBack;
        onMessage?.(nativeEvent.data, originOf(nativeEvent.url));
      }}
    />
  );
};

const styles = StyleSheet.create({
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Palette.white,
  },
  failureText: { textAlign: 'center', fontSize: 16, color: Palette.darkGray },
});
