/*
 * Draws the header of a conversation: the other member, a menu of actions and, below, the bar of
 * the next visit. The user and the visit come from the route's options, which the screen fills in
 * later, while the viewer's role comes from the route's params. One set of actions from
 * chatActions serves the name, the bar and the menu, so they lead to the same places.
 */
import { useIsFocused } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { isHost } from '@/data/rules/formats';
import { CommonHeader } from '@/flows/headers/CommonHeader';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { BackButton } from '@/ui/buttons/BackButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { MediumP } from '@/ui/text/variants';
import { type ConversationParams, isHostMode } from '../conversation/conversation';
import { ChatActionsModal } from './ChatActionsModal';
import { ChatReservationWidget } from './ChatReservationWidget';
import type { ConversationOptions } from './conversationOptions';
import { chatActions } from './chatActions';

/** Who the conversation is with, and their next visit. Its screen tells both once it knows them. */
export const ChatHeader = (props: StackHeaderProps) => {
  const { navigation, route } = props;
  // The cast adds the two fields that the stack's own options don't know. Until they are set the
  // name can't be pressed, and the menu button and the bar are left out.
  const { user, reservation } = props.options as ConversationOptions;
  const asHost = isHostMode(route.params as ConversationParams);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // The bar is there only while this screen has the focus. The header's own look depends on the
  // visit alone, so it doesn't change when another screen covers it.
  const isFocused = useIsFocused();
  // Made anew at each render, so the actions carry the user and the visit that are shown now.
  const { openProfile, openReservation, report } = chatActions(navigation, asHost, user, reservation);

  // In host mode isMemberHost is false even if the guest has spots too, so the menu then speaks of
  // a 'user'.
  return (
    <>
      <CommonHeader {...props} style={reservation && styles.joined}>
        <BackButton onPress={navigation.goBack} />
        <TouchableOpacity
          accessibilityRole="link"
          disabled={!user}
          onPress={openProfile}
          style={styles.person}
        >
          <UserAvatar size={24} url={user?.avatar} />
          <MediumP numberOfLines={1} style={styles.name}>
            {user?.nameAndInitial}
          </MediumP>
        </TouchableOpacity>
        {user && (
          <IconButton aria-label="What you can do" onPress={() => setIsMenuOpen(true)}>
            <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
          </IconButton>
        )}
      </CommonHeader>
      {isFocused && reservation && (
        <ChatReservationWidget reservation={reservation} asHost={asHost} onPress={openReservation} />
      )}
      <ChatActionsModal
        present={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        isMemberHost={!asHost && isHost(user)}
        hasReservation={!!reservation}
        onProfilePress={openProfile}
        onReservationPress={openReservation}
        onReportPress={report}
      />
    </>
  );
};

/**
 * The shadow has to be removed twice, by shadowOpacity for iOS and by elevation for Android. A
 * thin line remains between the header and the bar, which has a shadow of its own.
 */
const styles = StyleSheet.create({
  // The visit's bar belongs to it.
  joined: { borderBottomWidth: 1, borderBottomColor: Palette.fogGray, shadowOpacity: 0, elevation: 0 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 40, marginHorizontal: 12 },
  name: { flexShrink: 1, marginLeft: 8 },
});
