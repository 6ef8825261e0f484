import { amplitude } from '@/platform/amplitude';
import { analytics } from '@/platform/analytics';
import { appsFlyer } from '@/platform/appsflyer';
import { braze } from '@/platform/braze';
import type { BrazeValue } from '@/platform/braze/types';
import { store } from '@/platform/store';
import { startTrace } from '@/platform/traces';
import { graphqlClient } from '../client/graphqlClient';
import { UUID } from '../client/storageKeys';
import { graphql, type VariablesOf } from '../schema/graphql';
import { crashlyticsError } from './crashReports';
import { TrackEvent } from './events';
import { send } from './send';

export const TRACK_EVENT_MUTATION = graphql(`
  mutation trackEvent($name: String!, $uuid: String, $properties: JSON) {
    trackEvent(name: $name, uuid: $uuid, properties: $properties)
  }
`);

const SHOW_SPOTS = graphql(`
  mutation showSpots($ids: [ID!]!, $sessionUuid: String!) {
    showSpots(ids: $ids, sessionUuid: $sessionUuid)
  }
`);

export const HOME_TRACK = graphql(`
  mutation viewHomePage($testGroup: Boolean!) {
    viewBookedHomePage(testGroup: $testGroup)
  }
`);

type PageVariables = VariablesOf<typeof HOME_TRACK>;

/** Tells the server of a page view; it counts those of the home screen only. */
export const trackPageBackend = (name: string | undefined, variables: PageVariables) => {
  if (name !== TrackEvent.Home) return;
  graphqlClient.mutate({ mutation: HOME_TRACK, variables }).catch(crashlyticsError);
};

/** Sends nothing without a name: callers build keys of TrackEvent at run time, and some have no row. */
export const trackEvent = (
  name: string | undefined,
  parameters?: Record<string, string>,
  serverVariables?: PageVariables,
) => {
  if (serverVariables) trackPageBackend(name, serverVariables);
  if (name) void send(() => analytics.logEvent(name, parameters));
};

/** `properties` is the JSON text of a record, and travels as a text. */
export const trackBackEndEvent = (name: string, properties?: string) => {
  void send(async () => {
    const uuid = (await store.getItem(UUID)) ?? undefined;
    await graphqlClient.mutate({ mutation: TRACK_EVENT_MUTATION, variables: { name, uuid, properties } });
  });
};

/** The spots that a list of search results showed. */
export const trackShowSpots = (variables: VariablesOf<typeof SHOW_SPOTS>) =>
  send(() => graphqlClient.mutate({ mutation: SHOW_SPOTS, variables }));

export const trackAmplitudeEvent = (name: string) => send(() => amplitude.track(name));

export const trackBrazeEvent = (name: string, properties?: Record<string, unknown>) => {
  void send(() => braze.logEvent(name, properties));
};

export const setBrazeUserAttribute = (key: string, value: BrazeValue) => {
  void send(() => braze.setAttribute(key, value));
};

export const logAppsflyerEvent = (name: string, id: string | number) =>
  send(() => appsFlyer.logEvent(name, { af_content_id: String(id), af_currency: 'USD', af_revenue: '0' }));

/** Starts a performance trace; whoever started it stops it when the work is done. */
export const customTrace = async (name: string) => {
  const trace = await send(() => startTrace(name));
  return { stop: () => void send(() => trace?.stop()) };
};
