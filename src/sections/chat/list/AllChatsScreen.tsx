/*
 * Shows the conversations of the viewer as a paged list, with a header for hosts and a state of
 * its own for an empty list. The data, the paging and the marking as read come from useChats,
 * while this screen connects them to navigation, the settings modal and the opening report. A
 * press on an entry opens its conversation and marks it as read.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { GuestTabsParams } from '@/app/routes/guest';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { With } from '@/data/schema/enumerations';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Palette } from '@/palette';
import { PagedList } from '@/ui/lists/PagedList';
import type { ChatListEntry } from './chatEntries';
import { ChatListHeader } from './ChatListHeader';
import { ChatListItem } from './ChatListItem';
import { NoChatsState } from './NoChatsState';
import { useChats } from './useChats';

/** The viewer's conversations, the latest first. */
export const AllChatsScreen = ({ route, navigation }: GuestScreenProps<'Chat', GuestTabsParams>) => {
  // Tells in which mode the screen was opened, for the reports and opened_from. What hosts get to
  // see depends on isHosting instead, which comes with the data.
  const isHostMode = !!route.params?.isHosting;
  const { chats, ownId, isHosting, markAsRead, paging } = useChats();
  const { showModal } = useShowModal();
  // Keeps its identity between renders, so the header's params aren't given a new function each
  // time.
  const openSettings = useCallback(() => showModal({ name: ModalsName.AutoMessages }), [showModal]);

  // The gear of the header calls it there.
  useHeaderParams({ onIconPress: openSettings });
  useOpeningReport(
    isHostMode
      ? { hostEvent: TrackEvent.HostChatThread, view: 'host_message_list_view' }
      : { event: TrackEvent.GuestChatThread, view: 'guest_message_list_view' },
  );

  const open = useCallback(
    ({ sid, spot_id, chat_member_id, uniqueName }: ChatListEntry) => {
      // The conversation gets both the spot and the member, so it can find the other person from
      // either.
      navigation.push('SingleChat', {
        spot_id,
        chat_member_id,
        uniqueName,
        opened_from: isHostMode ? 'AllChatsScreen/Host' : 'AllChatsScreen/Guest',
        chatType: With.Spot,
        channelSid: sid,
      });
      // Done on the press, without waiting for the conversation to load.
      markAsRead(sid);
    },
    [navigation, isHostMode, markAsRead],
  );

  // The ids are compared as numbers, so '7' and 7 are the same author. Without a last message the
  // left side is NaN, which equals nothing, so the entry doesn't count as the viewer's own. More
  // entries are asked for when a fifth of the visible height is left below.
  return (
    <PagedList
      data={chats}
      keyExtractor={({ sid }) => sid}
      renderItem={({ item }) => (
        <ChatListItem
          chat={item}
          isLastMessageMine={Number(item.lastMessage?.author) === Number(ownId)}
          isHosting={isHosting}
          onPress={open}
        />
      )}
      paging={paging}
      failureText="Your conversations couldn’t be loaded."
      empty={<NoChatsState isHosting={isHosting} />}
      ListHeaderComponent={
        <ChatListHeader
          isHosting={isHosting}
          onBroadcastPress={() => navigation.navigate('BroadcastMessages')}
          onSettingsPress={openSettings}
        />
      }
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      updateCellsBatchingPeriod={10}
      windowSize={40}
      onEndReachedThreshold={0.2}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

/** Else a browser follows a conversation in view to the top when somebody writes in it. */
const STAYS_IN_PLACE = { overflowAnchor: 'none' };

/**
 * flexGrow lets the content fill the list even when it is short, which leaves the empty state the
 * full height.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Palette.white, ...STAYS_IN_PLACE },
  content: { flexGrow: 1, padding: 16 },
});
