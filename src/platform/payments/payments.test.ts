/*
 * Runs the phones' payments against a mocked Stripe whose two calls succeed unless a test queues
 * another result. The module under test remembers the prepared sheet from one test to the next and
 * compares sheets by identity, so each test makes new objects, even though their contents are
 * alike.
 */
import { initPaymentSheet, presentPaymentSheet } from '@stripe/stripe-react-native';
import { payments } from './index';
import { testPaymentMethod } from './testCards';
import type { CardSheet } from './types';

jest.mock('@stripe/stripe-react-native', () => ({
  initPaymentSheet: jest.fn(async () => ({})),
  presentPaymentSheet: jest.fn(async () => ({})),
}));

const newSheet = (saveCard: CardSheet['saveCard'] = async () => 'secret'): CardSheet => ({
  merchantName: 'Fennock',
  buttonLabel: 'Add',
  buttonColor: '#000000',
  amount: 1250,
  isTest: true,
  saveCard,
});

test.each([
  ['the secret', async () => 'secret', { clientSecret: 'secret' }],
  [
    'a failure',
    () => Promise.reject(new Error('Declined')),
    { error: { code: 'Failed', message: 'Declined', localizedMessage: 'Declined' } },
  ],
])('answers the waiting sheet with %s', async (_, saveCard, answer) => {
  await payments.prepareCardSheet(newSheet(saveCard));
  // The mocked sheet never calls its handler, so the test takes it from the parameters of the last
  // preparation and calls it as Stripe would.
  const { intentConfiguration, googlePay } = jest.mocked(initPaymentSheet).mock.lastCall![0];
  expect(googlePay?.amount).toBe('1250');
  const answered = await new Promise((resolve) => {
    intentConfiguration?.confirmHandler?.({ id: 'pm_1' } as never, false, resolve);
  });
  expect(answered).toEqual(answer);
});

// The counts are exact, so calls from earlier tests have to be cleared before this one starts.
test('Stripe holds the sheet of the screen that asks, and a new one for each card', async () => {
  const [first, second] = [newSheet(), newSheet()];
  const preparations = () => jest.mocked(initPaymentSheet).mock.calls.length;
  await payments.prepareCardSheet(first);
  await payments.prepareCardSheet(second);
  // The second sheet is already prepared, so the count stays at 2; the saved card then makes the
  // module forget it.
  await payments.presentCardSheet(second);
  expect(preparations()).toBe(2);
  // The same object has to be prepared again after a saved card, which makes 3.
  await payments.presentCardSheet(second);
  expect(preparations()).toBe(3);
  await payments.presentCardSheet(first);
  expect(preparations()).toBe(4);
});

test('tells a closed sheet from a failed one', async () => {
  const sheet = newSheet();
  expect(await payments.presentCardSheet(sheet)).toBe(true);
  // The result is queued for one presentation only; later ones succeed again.
  const endWith = (code: 'Canceled' | 'Failed') =>
    jest
      .mocked(presentPaymentSheet)
      .mockResolvedValueOnce({ error: { code, message: 'No network' } } as never);
  endWith('Canceled');
  expect(await payments.presentCardSheet(sheet)).toBe(false);
  // Cancelling left the sheet prepared, so this goes straight to the presentation, whose error is
  // thrown with its message.
  endWith('Failed');
  await expect(payments.presentCardSheet(sheet)).rejects.toThrow('No network');
});

test('a browser takes test numbers only', () => {
  // Spaces are stripped before the lookup.
  expect(testPaymentMethod('4242 4242 4242 4242')).toBe('pm_card_visa');
  // Sixteen digits aren't enough: a number outside the table throws.
  expect(() => testPaymentMethod('4111 1111 1111 1111')).toThrow('no test card');
});
