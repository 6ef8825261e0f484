/*
 * Fixes which text each shape of failure gives: a plain string, lists by field joined with line
 * breaks, an Error's message, and the fallback for an empty object.
 */
import { passwordFailure } from './passwordFailure';

test.each([
  [{ error: 'No such account' }, 'No such account'],
  [{ errors: 'Reset password token is invalid' }, 'Reset password token is invalid'],
  [{ errors: { password: ['is too short', 'is too common'] } }, 'is too short\nis too common'],
  [new TypeError('Network request failed'), 'Network request failed'],
  [{}, 'Please try again later.'],
])('%j reads "%s"', (failure, text) => expect(passwordFailure(failure)).toBe(text));
