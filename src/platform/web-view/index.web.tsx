import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewType } from './types';

const BRIDGE =
  "<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') }</script>";

/** A browser lets no script into other sites' pages, and shows them as any other browser would. */
export const WebView: WebViewType = ({ ref, style, source, onMessage }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ goBack: () => false }));

  const onWindowMessage = useEffectEvent(({ source: sender, data, origin }: MessageEvent) => {
    if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage(data, origin);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => onWindowMessage(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const isAddress = 'uri' in source;
  return (
    <View style={[styles.box, style]}>
      <iframe
        ref={frame}
        title="Web page"
        src={isAddress ? source.uri : undefined}
        srcDoc={isAddress ? undefined : source.html.replace('<head>', `<head>${BRIDGE}`)}
        // A page given as text would otherwise count as one of the app's own and could read the session.
        sandbox={`allow-scripts allow-forms allow-popups ${isAddress ? 'allow-same-origin' : ''}`}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ box: { flex: 1 } });
