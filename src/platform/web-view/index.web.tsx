import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewType } from './types';

const BRIDGE =
  "<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') }</script>";

const PICTURE = /\.(avif|gif|jpe?g|png|webp)$/i;

/** A frame shows a picture in its own size, of which only a corner may be in sight. */
const pictureOf = (address: string) => {
  const { href, pathname } = new URL(address);
  return PICTURE.test(pathname)
    ? `<body style="margin: 0"><img src="${href}" alt="" width="100%">`
    : undefined;
};

/** The address that a page tells of itself; its origin is the browser's word. */
const toldAddress = (text: string, origin: string) => {
  try {
    const { type, params } = JSON.parse(text);
    if (type !== 'navigate') return undefined;
    const address = new URL(origin);
    address.pathname = params.pathname;
    return address.href;
  } catch {
    return undefined;
  }
};

/** A browser lets no script into other sites' pages, and shows them as any other browser would. */
export const WebView: WebViewType = ({ ref, style, source, onMessage, onPageChange }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ goBack: () => false }));

  const onWindowMessage = useEffectEvent(({ source: sender, data, origin }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
    onMessage?.(data, origin);
    const address = toldAddress(data, origin);
    if (address) onPageChange?.({ address, loading: false });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => onWindowMessage(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const isAddress = 'uri' in source;
  const page = isAddress ? pictureOf(source.uri) : source.html.replace('<head>', `<head>${BRIDGE}`);
  return (
    <View style={[styles.box, style]}>
      <iframe
        ref={frame}
        title="Web page"
        src={isAddress ? source.uri : undefined}
        srcDoc={page}
        onLoad={() => onPageChange?.({ loading: false })}
        // A page given as text would otherwise count as one of the app's own and could read the session.
        sandbox={`allow-scripts allow-forms allow-popups ${page ? '' : 'allow-same-origin'}`}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ box: { flex: 1 } });
