/*
 * Renders two headers and two web view screens outside any navigator. The screens get hand-made
 * `route` and `navigation` props instead of those a stack would pass.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackHeaderTitle } from '@/flows/web-views/BackHeaderTitle';
import { CloseHeaderTitle } from '@/flows/web-views/CloseHeaderTitle';
import { SemiBoldP } from '@/ui/text/variants';
import { ChatBotWebView } from '../web-views/ChatBotWebView';
import { WebViewScreen } from '../web-views/WebViewScreen';

const nothing = () => undefined;
/**
 * Holds just `goBack`, which does nothing here: pressing back in a screen below leaves this page
 * in place.
 */
const navigation = { goBack: nothing };

/** The headers above web pages, a page of the site and the chat with the help desk. */
export const Page = () => (
  <ScrollView>
    <SemiBoldP>BackHeaderTitle</SemiBoldP>
    <BackHeaderTitle title="Messages" onBackPress={nothing} />
    <SemiBoldP>CloseHeaderTitle</SemiBoldP>
    <CloseHeaderTitle title="A title that needs more than one line" onClosePress={nothing} />
    <SemiBoldP>WebViewScreen</SemiBoldP>
    <View style={styles.screen}>
      <WebViewScreen route={{ params: { path: 'host', pageTitle: 'Hosting' } }} navigation={navigation} />
    </View>
    <SemiBoldP>ChatBotWebView</SemiBoldP>
    <View style={styles.screen}>
      <ChatBotWebView route={{}} navigation={navigation} />
    </View>
  </ScrollView>
);

/**
 * Inside a scroll view there is no bounded height to fill, so a screen that stretches to its
 * parent could collapse without a fixed one.
 */
const styles = StyleSheet.create({ screen: { height: 500 } });
