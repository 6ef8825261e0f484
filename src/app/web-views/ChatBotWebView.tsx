/*
 * Shows a page built from an HTML string and listens to the two messages that it posts.
 * 'stopLoading' removes the spinner; 'closeWebView' leaves the screen in the same way as the
 * header's arrow.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackHeaderTitle } from '@/flows/web-views/BackHeaderTitle';
import { Palette } from '@/palette';
import { WebView } from '@/platform/web-view';
import { CHAT_PAGE } from './chatPage';
import { PageSpinner } from './PageSpinner';

interface ChatBotWebViewProps {
  route: { params?: { onBack?: () => void } };
  navigation: { goBack: () => void };
}

/** The chat with the help desk. */
export const ChatBotWebView = ({ route: { params }, navigation }: ChatBotWebViewProps) => {
  const { bottom } = useSafeAreaInsets();
  // Only the page's own message ends the loading. The web view is therefore mounted beside the
  // spinner from the start: its script has to run before that message can come.
  const [loading, setLoading] = useState(true);

  const close = () => {
    // The caller's callback runs first, while this screen is still the current one.
    params?.onBack?.();
    navigation.goBack();
  };

  const onMessage = (text: string, origin: string) => {
    // The chat's page stands in the app itself; a link in it may lead to other sites.
    if (origin !== 'null') return;
    if (text === 'stopLoading') setLoading(false);
    if (text === 'closeWebView') close();
  };

  return (
    <View style={styles.screen}>
      <BackHeaderTitle title="" onBackPress={close} />
      {loading && <PageSpinner />}
      <WebView source={{ html: CHAT_PAGE }} style={{ marginBottom: bottom }} onMessage={onMessage} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
});
