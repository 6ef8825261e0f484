/*
 * Drives the report form through the whole app, from opening it to the screen it leads back to.
 * The first test covers an empty reason, a double press, a lost connection and a retry. The second
 * covers hosts, who must land where they started.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cutOff } from '../../../../tests/marketplace';
import { GUEST, open, openApp, shown } from '../../../../tests/app';
import { firstPress, secondPress } from '../../../../tests/doublePress';
import { showAlert } from '@/platform/alert';

test('a report needs a reason, outlives a failure, and goes out as typed', async () => {
  const { requests } = await openApp(GUEST);
  open('Modals', { screen: 'Report', params: { type: 'spot', spot: { id: '101' } } });
  const field = await screen.findByLabelText('Reason for reporting');
  const button = (index: number) => screen.getAllByRole('button', { name: 'Submit report' }).at(index)!;
  const press = (index: number) => fireEvent.press(button(index));

  // Spaces alone count as no reason, because the form trims before it checks.
  fireEvent.changeText(field, '   ');
  press(0);
  expect(screen.getByText('This field is required.')).toBeTruthy();

  // The outer spaces are deliberate: the request at the end must carry them untouched.
  fireEvent.changeText(field, ' Not as described ');
  const connect = cutOff('createReport');
  // The form and the question both have a button called "Submit report", so index 0 is the form's
  // and -1 the question's once it is open.
  firstPress(button(0));
  // It would answer the question that the first one asks.
  secondPress(button(-1));
  expect(requests.filter(({ name }) => name === 'createReport')).toEqual([]);
  expect(showAlert).not.toHaveBeenCalled();
  press(-1);
  // The failed report leaves the question open, which is why the same button can be pressed again
  // once it is enabled.
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'Network request failed'));
  connect();
  await waitFor(() => expect(button(-1)).toBeEnabled());
  press(-1);
  await screen.findByText('Report submitted');
  expect(requests.filter(({ name }) => name === 'createReport').map(({ variables }) => variables)).toEqual([
    { id: '101', reason: ' Not as described ', type: 'spot' },
  ]);

  fireEvent.press(screen.getByRole('button', { name: 'Ok, close' }));
  // A guest without `successButtonTitle` is sent to Explore, and `ExploreSpots` instead of `Home`
  // is the branch for somebody with reservations.
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'ExploreSpots']));
});

// The last column is the menu to open first; the profile shows the report link directly and has
// none.
test.each([
  ['a conversation', 'SingleChat', { chat_member_id: '1' }, 'What you can do'],
  [
    'the profile of a guest',
    'GuestView',
    { screen: 'UserProfile', params: { user: { id: '1' } } },
    undefined,
  ],
])('the report of a host from %s leads back to it', async (_, route, params, menu) => {
  await openApp('host@fennock.example');
  open('Host', { screen: route, params });
  if (menu) fireEvent.press(await screen.findByRole('button', { name: menu }));
  const reportFrom = await screen.findByText('Report this user');
  // Taken before the report opens, so it holds the exact stack of screens that closing must
  // restore.
  const origin = shown();
  fireEvent.press(reportFrom);
  fireEvent.changeText(await screen.findByLabelText('Reason for reporting'), 'Rude');
  fireEvent.press(screen.getByRole('button', { name: 'Submit report' }));
  fireEvent.press(screen.getAllByRole('button', { name: 'Submit report' }).at(-1)!);
  fireEvent.press(await screen.findByRole('button', { name: 'Ok, close' }));
  await waitFor(() => expect(shown()).toEqual(origin));
});
