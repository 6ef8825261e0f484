/*
 * Checks the first fault told, from valid to several faults at once.
 */
import { signUpFault } from './signUpFault';

/**
 * Just valid: a blank counts as a last name, and 'secret' has exactly 6 characters.
 */
const NIA = { email: 'nia@example.com', firstname: 'Nia', lastname: ' ', password: 'secret' };

test.each([
  [{}, undefined],
  [{ lastname: '', email: 'nia' }, 'All fields are required'],
  [{ email: 'nia', password: '12345' }, 'E-mail is invalid format'],
  [{ password: '12345' }, 'Password should be at least 6 symbols'],
])('a form with %j is told: %s', (changes, fault) => {
  expect(signUpFault({ ...NIA, ...changes })).toBe(fault);
});
