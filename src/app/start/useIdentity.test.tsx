/*
 * Takes one mounted hook through a start with nobody signed in, a guest, a sign-out and a host,
 * then compares the ids that each service was told. The order matters, because the hook remembers
 * the last user it identified.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { amplitude } from '@/platform/amplitude';
import { analytics } from '@/platform/analytics';
import { appsFlyer } from '@/platform/appsflyer';
import { braze } from '@/platform/braze';
import { crashReports } from '@/platform/crash-reports';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { useIdentity } from './useIdentity';

jest.mock('@/flows/push-token/registerDeviceToken', () => ({ registerDeviceToken: jest.fn() }));

const idsTold = (tell: unknown) => jest.mocked(tell as (id: string) => void).mock.calls.map(([id]) => id);

test('each user who signs in is told once to every service', async () => {
  jest.mocked(appsFlyer.deviceId).mockResolvedValueOnce('device');
  localStorage.setItem('uuid', 'installation');
  const { session, requests } = await openMarketplace();
  const { rerender } = renderHook(useIdentity, { wrapper: WithClient });
  // Amplitude has to start anonymously before the first sign-in. Had the hook met the guest at its
  // start, the name would have gone to `amplitude.start`, and `setUserId` would lack '1_Gina P.'.
  await waitFor(() =>
    expect(amplitude.start).toHaveBeenCalledWith(expect.objectContaining({ userId: 'installation' })),
  );

  const signIn = async (email?: string) => {
    session.email = email;
    // Resetting the store makes Apollo fetch its active queries again, so the hook gets to see the
    // changed session.
    await act(async () => {
      await graphqlClient.resetStore();
    });
    rerender({});
  };
  await signIn('guest@fennock.example');
  await waitFor(() => expect(idsTold(braze.changeUser)).toEqual(['1']));
  // Without an email nobody is signed in. The hook then returns early, so this step adds no id to
  // the lists.
  await signIn();
  await signIn('host@fennock.example');
  await waitFor(() => expect(idsTold(braze.changeUser)).toEqual(['1', '2']));
  expect(idsTold(crashReports.setUserId)).toEqual(['1', '2']);
  expect(idsTold(analytics.setUserId)).toEqual(['1', '2']);
  expect(idsTold(amplitude.setUserId)).toEqual(['1_Gina P.', expect.stringMatching(/^2_/)]);

  // The second time the attribution service had no name for the phone.
  const updates = requests.filter(({ name }) => name === 'updateUserInfo');
  expect(updates.map(({ variables }) => variables)).toEqual([
    { id: '1', appsFlyer: { id: 'device', os: expect.any(String) } },
  ]);
});
