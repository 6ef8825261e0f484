import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewType } from './types';

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return 'null';
  }
};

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
      return canGoBack.current;
    },
  }));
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
      onMessage={({ nativeEvent }) => {
        canGoBack.current = nativeEvent.canGoBack;
        onMessage?.(nativeEvent.data, originOf(nativeEvent.url));
      }}
    />
  );
};
