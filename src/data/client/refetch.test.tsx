import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { delay, delayWhen } from 'rxjs';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { GET_USER, useGetUser } from '../operations/people/currentUser';
import { graphql } from '../schema/graphql';
import { graphqlClient } from './graphqlClient';
import { newestAnswer } from './newestAnswer';
import { refetch, useRefetchingMutation } from './refetch';

const RENAME = graphql(`
  mutation rename($id: ID!) {
    updateUser(id: $id, firstname: "Regina") { firstname }
  }
`);

const USER = ['GetUser'];

const openUser = async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const shown: { loading: boolean; name: string | null | undefined }[] = [];
  const hook = renderHook(
    () => {
      const { user } = useGetUser();
      const [rename, { loading }] = useRefetchingMutation(RENAME, USER, { wait: true });
      shown.push({ loading, name: user?.firstname });
      return { user, rename };
    },
    { wrapper: WithClient },
  );
  await waitFor(() => expect(hook.result.current.user).toBeDefined());
  // Slow enough to see what happens meanwhile.
  const slow = new ApolloLink((operation, forward) => forward(operation).pipe(delay(20)));
  graphqlClient.setLink(slow.concat(graphqlClient.link));
  return { ...hook, shown, person: marketplace.people[0]! };
};

test('a change that waits for its refetches is loading until they are done', async () => {
  const { result, shown } = await openUser();
  shown.length = 0;
  act(() => void result.current.rename({ variables: { id: '1' } }));
  expect(shown.at(-1)).toMatchObject({ loading: true });
  await waitFor(() => expect(shown.at(-1)).toEqual({ loading: false, name: 'Regina' }));
  expect(shown.filter(({ loading }) => !loading)).toHaveLength(1);
});

test('a refetch is finished for the cache though its screen went away', async () => {
  const { unmount, person } = await openUser();
  person.firstname = 'Regina';
  const done = refetch(USER);
  unmount();
  await done;
  expect(graphqlClient.readQuery({ query: GET_USER })?.me?.firstname).toBe('Regina');
});

describe('an answer that was on its way before the change', () => {
  /** Answers come back in the order in which they are let go. */
  const holdAnswers = () => {
    const held: (() => void)[] = [];
    const gate = new ApolloLink((operation, forward) =>
      forward(operation).pipe(delayWhen(() => new Promise<void>((resolve) => held.push(resolve)))),
    );
    graphqlClient.setLink(newestAnswer.concat(gate, graphqlClient.link));
    return held;
  };

  test.each([
    ['by name', 'GetUser', [0, 1]],
    ['by name, though it comes last', 'GetUser', [1, 0]],
    ['by document, though it comes last', GET_USER, [1, 0]],
  ])('never stands in for a refetch %s', async (_, target, order) => {
    const { result, shown, person } = await openUser();
    const answers = holdAnswers();
    shown.length = 0;
    void refetch([target]);
    await waitFor(() => expect(answers).toHaveLength(1));
    person.firstname = 'Regina';
    void refetch([target]);
    await waitFor(() => expect(answers).toHaveLength(2));

    for (const index of order) await act(async () => answers[index]?.());
    await waitFor(() => expect(result.current.user?.firstname).toBe('Regina'));
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect(result.current.user?.firstname).toBe('Regina');
  });
});
