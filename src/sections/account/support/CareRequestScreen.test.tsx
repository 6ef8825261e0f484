import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GUEST, open, openApp } from '../../../../tests/app';

test('a request needs a category and a message, outlives a failure, and leaves an empty form', async () => {
  const { marketplace, requests } = await openApp(GUEST);
  open('CareRequest', { createdFrom: 'guest_reservation_screen', spotId: '101' });
  const message = await screen.findByLabelText('Tell us what’s going on');
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  press('Submit');
  expect(screen.getByText('This field is required')).toBeTruthy();
  expect(screen.getByText('This field is required.')).toBeTruthy();

  fireEvent.press(screen.getByRole('option', { name: 'Safety issue' }));
  fireEvent.changeText(message, 'A hole in the fence');
  marketplace.mishaps.set('createCareRequest', 'failure');
  press('Submit');
  await screen.findByText('Something went wrong and your request wasn’t sent.');
  press('Ok, close');
  await waitFor(() => expect(screen.queryByText(/wasn’t sent/)).toBeNull());
  expect(message).toHaveDisplayValue('A hole in the fence');

  press('Submit');
  await screen.findByText('Your support request has been submitted!');
  press('Ok, close');
  await waitFor(() => expect(message).toHaveDisplayValue(''));
  expect(marketplace.careRequests).toHaveLength(1);
  const { variables } = requests.findLast(({ name }) => name === 'CreateCareRequest')!;
  expect(variables).toMatchObject({ category: 'SAFETY_ISSUE', subject: '', spotId: '101', attachments: [] });
  expect(variables.reservationId).toBeUndefined();
});
