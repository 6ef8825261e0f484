/*
 * Loads the access data, builds the page's address from it and shows the page under a header of
 * the app. A script put into the page posts its origin and path after each move, and `pageHeader`
 * turns these into a title and a choice between arrow and cross. Both lead to `close`, but the
 * arrow first lets the web view go back in its own history.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackHeaderTitle } from '@/flows/web-views/BackHeaderTitle';
import { buildUrl } from '@/flows/web-views/buildUrl';
import { CloseHeaderTitle } from '@/flows/web-views/CloseHeaderTitle';
import { useAccessToken } from '@/flows/web-views/useAccessToken';
import { USER_AGENT } from '@/flows/web-views/userAgent';
import { Palette } from '@/palette';
import { WebView } from '@/platform/web-view';
import type { WebViewHandle } from '@/platform/web-view/types';
import type { WebViewParams } from '../routes/shared';
import { pageHeader } from './pageHeader';
import { REPORT_SCRIPT, styleScript } from './pageScripts';
import { PageSpinner } from './PageSpinner';

interface WebViewScreenProps {
  route: { params: WebViewParams };
  navigation: { goBack: () => void };
}

/** A page of the marketplace's site, signed in, or one from elsewhere. */
export const WebViewScreen = ({ route: { params }, navigation }: WebViewScreenProps) => {
  const { pageTitle = '', showWebHeader, hideMenu, paddingTop = 0, onBack } = params;
  const { accessToken, email, uuid, loading } = useAccessToken();
  // Until the page first reports its place, the header shows the caller's title and a cross.
  const [header, setHeader] = useState({ title: pageTitle, canGoBack: false });
  // Null while the spinner stands in for the web view. A press on the arrow closes the screen when
  // the handle is missing or its `goBack` returns something falsy.
  const page = useRef<WebViewHandle>(null);

  const close = () => {
    onBack?.();
    navigation.goBack();
  };

  const onMessage = (text: string, origin: string) => {
    // The text comes from whatever page is open, so it may not be JSON or may lack `params`. Such
    // a message ends in a warning and the header stays as it was. Other types are ignored.
    try {
      const { type, params: place } = JSON.parse(text);
      if (type === 'navigate') setHeader(pageHeader(params, { origin, pathname: place.pathname }));
    } catch (error) {
      console.warn(error);
    }
  };

  return (
    <View style={[styles.screen, { paddingTop }]}>
      {hideMenu ? null : header.canGoBack ? (
        <BackHeaderTitle title={header.title} onBackPress={() => page.current?.goBack() || close()} />
      ) : (
        <CloseHeaderTitle title={header.title} onClosePress={close} />
      )}
      {loading ? (
        <PageSpinner />
      ) : (
        <WebView
          ref={page}
          source={{ uri: buildUrl(params, accessToken, email, uuid) }}
          userAgent={USER_AGENT}
          scriptAtStart={styleScript(showWebHeader)}
          scriptAtEnd={styleScript(showWebHeader) + REPORT_SCRIPT}
          onMessage={onMessage}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
