/*
 * Waits until the current user is known, then passes the id to push registration, crash reports,
 * attribution, analytics and Braze. A ref holds the last user identified, which keeps later
 * renders from telling the same one twice. Amplitude differs from the rest: it is started here,
 * with or without a user, and later sign-ins only change its user id.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { setBrazeUser } from '@/data/analytics/brazeUser';
import { send } from '@/data/analytics/send';
import { amplitudeApiKey, appVersion, type as environmentName } from '@/data/client/environment';
import { UUID } from '@/data/client/storageKeys';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { registerDeviceToken } from '@/flows/push-token/registerDeviceToken';
import { amplitude } from '@/platform/amplitude';
import { analytics } from '@/platform/analytics';
import { appsFlyer } from '@/platform/appsflyer';
import { braze } from '@/platform/braze';
import { crashReports } from '@/platform/crash-reports';
import { osVersion } from '@/platform/os';
import { store } from '@/platform/store';

const startAmplitude = async (userName: string | undefined) => {
  if (!amplitudeApiKey) return;
  await amplitude.start({
    apiKey: amplitudeApiKey,
    userId: userName ?? (await store.getItem(UUID)) ?? undefined,
    instanceName: environmentName,
    appVersion,
  });
};

/** Tells the services outside who uses the app, once for each user who signs in. */
export const useIdentity = () => {
  const { user, loading } = useGetUser();
  const { updateUser } = useUpdateUser();
  /** Null when the app started with nobody signed in. */
  const identifiedId = useRef<string | null>(undefined);

  const tellAttribution = async (id: string) => {
    const deviceId = await appsFlyer.deviceId();
    // Another user may have signed in while the device id was being fetched. The ref then holds
    // that user's id, and the update for the earlier one is dropped.
    if (!deviceId || identifiedId.current !== id) return;
    await updateUser({ variables: { id, appsFlyer: { id: deviceId, os: osVersion } } });
  };

  const identify = useEffectEvent(() => {
    const isStart = identifiedId.current === undefined;
    if (!user?.id) {
      if (isStart) void send(() => startAmplitude(undefined));
      // Replaces undefined only. After user '1' signs out the ref stays '1', so the same user
      // signing in again isn't told twice, while user '2' is.
      identifiedId.current ??= null;
      return;
    }
    const { id, nameAndInitial, email } = user;
    if (id === identifiedId.current) return;
    // Must be set before the sends below, since `tellAttribution` compares its id with the ref.
    identifiedId.current = id;

    const userName = `${id}_${nameAndInitial ?? ''}`;
    void send(() => (isStart ? startAmplitude(userName) : amplitude.setUserId(userName)));
    registerDeviceToken();
    void send(() => crashReports.setUserId(id));
    void send(() => tellAttribution(id));
    void send(() => analytics.setUserId(id));
    if (email) void send(() => analytics.measureConversions(email));
    void send(() => braze.changeUser(id));
    setBrazeUser(user);
  });

  useEffect(() => {
    // While the query loads, a missing user doesn't yet mean that nobody is signed in.
    if (!loading) identify();
  }, [loading, user?.id]);
};
