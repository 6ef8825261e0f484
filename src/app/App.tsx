import { ApolloProvider } from '@apollo/client/react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { StartScreen } from './StartScreen';

export const App = () => (
  <ApolloProvider client={graphqlClient}>
    <StartScreen />
  </ApolloProvider>
);
