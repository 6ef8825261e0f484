/*
 * Opens the marketplace with and without a signed-in person and checks which line `StartScreen`
 * shows once the user query has its answer.
 */
import { render, screen } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../tests/marketplace';
import { StartScreen } from './StartScreen';

test.each([
  ['the name of the signed-in user', 'guest@fennock.example', 'Gina P.'],
  ['that nobody is signed in', undefined, 'Nobody is signed in'],
])('shows %s', async (_, email, text) => {
  await openMarketplace(email);
  render(<StartScreen />, { wrapper: WithClient });
  expect(await screen.findByText(text)).toBeTruthy();
});
