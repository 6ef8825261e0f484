/*
 * Finds the people of a conversation from the route's params and then hands over to the chat
 * screen. A loader shows until the search ends, and a failure with a retry if either of the two is
 * missing. When the route already has the server's id, the messages are requested alongside the
 * people, so the screen needn't start from nothing.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import type { ConversationOptions } from '../header/conversationOptions';
import { isServersId } from './channelId';
import { ChatSingleScreen } from './ChatSingleScreen';
import { isHostMode } from './conversation';
import { useMembers } from './useMembers';
import { askForThread } from './useThread';

/** Finds out who the conversation is with, and which visit the two share. */
export const ChatSingleLoader = (props: GuestScreenProps<'SingleChat'>) => {
  const { route, navigation } = props;
  const asHost = isHostMode(route.params);
  const { member, me, reservation, loading, tryAgain } = useMembers(route.params, asHost);

  const sid = route.params?.channelSid;
  useEffect(() => {
    // A key made on this device, such as "s-1-2", is no id the server gave, so nothing is
    // requested for it.
    if (sid && isServersId(sid)) askForThread(sid);
  }, [sid]);

  useOpeningReport(
    asHost ? { hostEvent: TrackEvent.HostMessagesList } : { event: TrackEvent.GuestMessagesList },
  );
  useLoadingTrace('initializing_messages_client_trace', !loading);
  // The header reads them there.
  useEffect(() => {
    const options: ConversationOptions = { user: member, reservation };
    navigation.setOptions(options as StackNavigationOptions);
  }, [navigation, member, reservation]);

  if (loading) return <Loader />;
  if (!member || !me)
    return (
      <LoadFailure
        text="This conversation couldn’t be loaded."
        onRetryPress={tryAgain}
        style={styles.failure}
      />
    );
  // A new key mounts the screen anew for another member; otherwise the conversation id in its
  // state would stay that of the previous one.
  return <ChatSingleScreen key={member.id} {...props} member={member} me={me} />;
};

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center' },
});
