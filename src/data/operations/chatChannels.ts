/*
 * Looks up a channel of the viewer by two routes. `getChannel` asks the shared client directly and
 * leaves waiting and failure to its promise, while the other query runs on demand through a hook
 * that also reports `loading` and the error as text.
 */
import { graphqlErrorString } from '../client/errors';
import { graphqlClient } from '../client/graphqlClient';
import { graphql, type VariablesOf } from '../schema/graphql';
import { useQueryOnDemand } from './queryOnDemand';

export const GET_CHANNEL_SIMPLE = graphql(`
  query getChannel(
    $userId: ID, $spotId: ID, $userUuid: ID, $spotKey: ID, $sid: String, $create: Boolean
  ) {
    me {
      id phoneNumberVerified
      channelV2(
        userId: $userId, spotId: $spotId, userUuid: $userUuid, spotKey: $spotKey, sid: $sid,
        create: $create
      ) {
        id sid hasManualMessage
      }
    }
  }
`);

export const MSGS_GET_CHANNEL_V2 = graphql(`
  query channelV2($userId: ID, $spotId: ID, $sid: String, $create: Boolean) {
    me {
      channelV2(userId: $userId, spotId: $spotId, sid: $sid, create: $create) {
        id sid
        interlocutor { id avatarAws firstname lastname }
        spot {
          id
          host { id firstname lastname }
          title rating city state thumbPhoto timezone
        }
      }
    }
  }
`);

/** Tells whether the viewer may write to a host. Each call chooses its own fetch policy. */
const getChannel = (request: {
  variables: VariablesOf<typeof GET_CHANNEL_SIMPLE>;
  /**
   * When it is left out, the client's default policy applies.
   */
  fetchPolicy?: 'cache-first' | 'network-only';
}) => graphqlClient.query({ query: GET_CHANNEL_SIMPLE, ...request });

/**
 * `getChannel` is defined once for the module, so it stays the same function across renders and
 * can stand in dependency lists; only the object around it is new each time.
 */
export const useGetChannelSimple = () => ({ getChannel });

export const useMsgsGetChannelV2 = () => {
  const [msgsGetChannelV2, { loading, error }] = useQueryOnDemand(MSGS_GET_CHANNEL_V2);
  return { msgsGetChannelV2, loading, error: graphqlErrorString(error) };
};
