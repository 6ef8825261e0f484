/*
 * Checks that the values of secret parameters vanish from addresses, plain or encoded, and from
 * records, while the rest stays readable.
 */
import { jsonWithoutSecrets, withoutSecrets } from './withoutSecrets';

/**
 * The token's own `%2F` becomes `%252F` in here and has to go with the value, which ends only at
 * the encoded `&`, `%26`.
 */
const inner = encodeURIComponent('fennock://users/confirmation?confirmation_token=abc%2Fd&src=mail');

test.each([
  ['https://x.example/a?confirmation_token=abc&b=1#c', 'https://x.example/a?confirmation_token=&b=1#c'],
  ['fennock://a?b=1&sms_confirmation_token=abc%26d', 'fennock://a?b=1&sms_confirmation_token='],
  [
    `fennock://sign_in?redirectTo=${inner}&b=1`,
    'fennock://sign_in?redirectTo=fennock%3A%2F%2Fusers%2Fconfirmation%3Fconfirmation_token=%26src%3Dmail&b=1',
  ],
  [`fennock://sign_in?redirectTo=${encodeURIComponent(inner)}`, expect.not.stringContaining('abc')],
  ['fennock://visit/7?token_of_love=abc', 'fennock://visit/7?token_of_love=abc'],
])('%s is logged without its secrets', (address, logged) => {
  expect(withoutSecrets(address)).toEqual(logged);
});

// A secret field is dropped with its name, while a string under another name only loses the
// secrets inside it.
test('a record is logged without its secrets', () => {
  const record = { type: 'confirmation', guest_secret: 'abc', redirectTo: 'a?reset_password_token=abc' };
  expect(jsonWithoutSecrets(record)).toBe('{"type":"confirmation","redirectTo":"a?reset_password_token="}');
});
