import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultScreenOptions } from '@/flows/headers/headerOptions';
import type * as Chat from '@/sections/chat/header/ChatHeader';
import { HeaderWithSpotSelector } from '@/sections/host-calendar/screen/HeaderWithSpotSelector';
import { SearchHeader } from '@/sections/search/header/SearchHeader';

// Those of screens that aren't built yet are plain titles.

export const searchHeaderOptions: StackNavigationOptions = {
  ...defaultScreenOptions,
  header: (props) => <SearchHeader {...props} />,
};

/** The header of a conversation, which loads with the first one. */
export const dialogHeaderOptions: StackNavigationOptions = {
  ...defaultScreenOptions,
  title: 'Chat',
  header: (props) => {
    const { ChatHeader } = require('@/sections/chat/header/ChatHeader') as typeof Chat;
    return <ChatHeader {...props} />;
  },
};

export const calendarHeaderOptions: StackNavigationOptions = {
  ...defaultScreenOptions,
  title: 'Calendar',
  header: (props) => <HeaderWithSpotSelector {...props} />,
};
