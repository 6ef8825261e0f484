import { ApolloProvider } from '@apollo/client/react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { MessagesProvider } from '@/data/client/MessagesProvider';
import { UnreadMessagesProvider } from '@/data/operations/UnreadMessagesProvider';
import { TestGroupsProvider } from '@/data/test-groups/TestGroupsProvider';
import { StartScreen } from './StartScreen';

export const App = () => (
  <ApolloProvider client={graphqlClient}>
    <MessagesProvider>
      <UnreadMessagesProvider>
        <TestGroupsProvider>
          <StartScreen />
        </TestGroupsProvider>
      </UnreadMessagesProvider>
    </MessagesProvider>
  </ApolloProvider>
);
