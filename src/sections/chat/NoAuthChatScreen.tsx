/*
 * Renders NoAuthTab for the chat, with the title "Chat" and CreatedFrom.ChatApp as the origin.
 */
import { CreatedFrom } from '@/data/schema/createdFrom';
import type { Navigation } from '@/flows/navigation/types';
import { NoAuthTab } from '@/sections/auth/NoAuthTab';

export const NoAuthChatScreen = ({ navigation }: { navigation: Navigation }) => (
  <NoAuthTab title="Chat" createdFrom={CreatedFrom.ChatApp} navigation={navigation} />
);
