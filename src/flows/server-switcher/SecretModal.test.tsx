import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FastStore } from '@/data/client/fastStore';
import { showAlert } from '@/platform/alert';
import { restartApp } from '@/platform/restart';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { SecretModal } from './SecretModal';
import { isSafeServer } from './SecretModal';

test.each([
  ['https://www.fennock.example', true, true],
  ['http://localhost:4000', false, true],
  ['http://127.0.0.1:4000', false, true],
  ['http://www.fennock.example', false, false],
  ['http://localhost.elsewhere.example', false, false],
  ['http://localhost:4000@elsewhere.example', false, false],
])('%s is safe: %s, in development: %s', (address, safe, inDevelopment) => {
  expect([isSafeServer(address, false), isSafeServer(address, true)]).toEqual([safe, inDevelopment]);
});

test('the secret shows the servers, and the chosen one counts from the next start on', async () => {
  const { marketplace, requests } = await openMarketplace();
  const onModalHide = jest.fn();
  render(<SecretModal onModalHide={onModalHide} />, { wrapper: WithClient });
  const getData = () => act(async () => fireEvent.press(screen.getByText('Get data')));

  await getData();
  expect(showAlert).toHaveBeenLastCalledWith('Enter secret');
  expect(requests).toHaveLength(0);

  const field = 'Enter secret';
  fireEvent.changeText(screen.getByPlaceholderText(field), '1111');
  await getData();
  expect(showAlert).toHaveBeenLastCalledWith('Wrong secret');
  expect(screen.getByPlaceholderText(field).props.value).toBe('1111');

  fireEvent.changeText(screen.getByPlaceholderText(field), '2580');
  await getData();
  fireEvent.press(await screen.findByRole('button', { name: marketplace.address }));
  expect(FastStore.getString('url')).toBe(marketplace.address);
  expect(onModalHide).toHaveBeenCalledTimes(1);
  expect(restartApp).toHaveBeenCalledTimes(1);
});
