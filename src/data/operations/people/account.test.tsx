/*
 * Signs a person up and deletes the account again, and looks into the marketplace's sessions to
 * see whether the token works. The deletion needs a signed-in person, so the test switches its own
 * session to the new account in between.
 */
import { act, renderHook } from '@testing-library/react-native';
import { personOfSession } from '../../../../server/people/session';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useDeleteUser, useUserSighUp } from './account';

test('a new account has a session until it is deleted; a taken address gets none', async () => {
  const { marketplace, session } = await openMarketplace();
  const { result } = renderHook(() => ({ ...useUserSighUp(), ...useDeleteUser() }), { wrapper: WithClient });
  const variables = { email: 'Ada@fennock.example', firstname: 'Ada', lastname: 'Wu', password: 'secret' };

  await act(async () => {
    // Caught inside `act`, so that the refusal does not end the test.
    const taken = result.current.signUpUser({ variables: { ...variables, email: 'guest@fennock.example' } });
    await expect(taken).rejects.toThrow('Email has already been taken');
  });

  // The session is looked up below by this device id together with the token.
  await act(() => result.current.signUpUser({ variables: { ...variables, uuid: 'device' } }));
  const token = result.current.data?.signUp?.token;
  expect(personOfSession(marketplace, 'device', token)).toMatchObject({ firstname: 'Ada' });

  // In lower case, although the account was opened with a capital letter.
  session.email = 'ada@fennock.example';
  await act(() => result.current.deleteUser());
  expect(personOfSession(marketplace, 'device', token)).toBe(undefined);

  // The account is gone by now, so the same session no longer counts as signed in.
  await act(() => expect(result.current.deleteUser()).rejects.toThrow());
  expect(result.current.error).toBe('You need to sign in first.');
});
