/*
 * Drives one mounted LoaderScreen through changing props and checks what it shows and what it
 * reports. `show` prepares the marketplace and the user, renders the screen as loading and hands
 * back a function that rerenders it, so what the screen remembers between renders, such as the
 * last error seen, is under test too.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { crashReports } from '@/platform/crash-reports';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { USER_ID } from '@/data/operations/people/currentUser';
import { Text } from '../text/Text';
import { LoaderScreen } from './LoaderScreen';

const show = async (email?: string) => {
  await openMarketplace(email);
  // Asked before the first render: the screen marks an error as seen even without a user id, so an
  // id that came later wouldn't get that error recorded.
  await graphqlClient.query({ query: USER_ID });
  const view = (props: ComponentProps<typeof LoaderScreen>) => (
    <WithClient>
      <NavigationContainer>
        <LoaderScreen errorText="The visit can’t be shown." {...props}>
          <Text>Visit</Text>
        </LoaderScreen>
      </NavigationContainer>
    </WithClient>
  );
  const { rerender } = render(view({ loading: true }));
  await act(async () => undefined);
  return (props: ComponentProps<typeof LoaderScreen>) => rerender(view(props));
};

test('a screen waits, shows its content, and tells a failure only when loading has ended', async () => {
  const change = await show();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  change({ loading: false });
  expect(screen.getByText('Visit')).toBeTruthy();

  const error = new Error('Network request failed');
  change({ loading: true, error });
  // An error that comes with `loading` still true is held back.
  expect(screen.queryByText('The visit can’t be shown.')).toBeNull();
  change({ loading: false, error });
  expect(screen.getByText('The visit can’t be shown.')).toBeTruthy();
  expect(screen.queryByText('Visit')).toBeNull();
  expect(crashReports.recordError).not.toHaveBeenCalled();
});

test('each new failure of a signed-in person is recorded once', async () => {
  const change = await show('guest@fennock.example');
  const error = new Error('Network request failed');
  change({ error, crashReport: 'GuestReservation 12' });
  // The same error object again: the screen compares by identity, so this adds no second report.
  change({ error, crashReport: 'GuestReservation 12' });
  change({ error: new Error('Gone'), crashReport: '' });
  // The second report falls back to the error text, whose own full stop precedes the template's.
  expect(jest.mocked(crashReports.recordError).mock.calls.map(([{ message }]) => message)).toEqual([
    'Impossible to load the screen, GuestReservation 12. Error: "Network request failed"',
    'Impossible to load the screen, The visit can’t be shown.. Error: "Gone"',
  ]);
});
