/*
 * Checks where events, crash logs and errors end up, with the platform services mocked and the
 * server's requests recorded. Most senders return before their work is done, so tests that look at
 * requests wait for a timer first. Two rules run through the cases: a failed send stays hidden
 * from its caller, and a refused page view is recorded as an error.
 */
import { amplitude } from '@/platform/amplitude';
import { analytics } from '@/platform/analytics';
import { braze } from '@/platform/braze';
import { crashReports } from '@/platform/crash-reports';
import { store } from '@/platform/store';
import { startTrace } from '@/platform/traces';
import { openMarketplace } from '../../../tests/marketplace';
import { graphqlClient } from '../client/graphqlClient';
import { crashlyticsError, crashlyticsLog } from './crashReports';
import { TrackEvent } from './events';
import { customTrace, trackAmplitudeEvent, trackBackEndEvent, trackBrazeEvent, trackEvent } from './track';

/**
 * A timer fires after the promise callbacks already queued, which gives the sends under way their
 * turn before the expectations run.
 */
const sendsHaveLeft = () => new Promise((resolve) => setTimeout(resolve));

// The server hears only of the home screen, and only when variables are given: the search event
// with variables still reaches analytics alone. Without a name neither is told.
test.each([
  { name: TrackEvent.Home, server: true, sentTo: ['analytics', 'viewHomePage'] },
  { name: TrackEvent.Home, server: false, sentTo: ['analytics'] },
  { name: TrackEvent.Search, server: true, sentTo: ['analytics'] },
  { name: undefined, server: true, sentTo: [] },
])('reports $name, server variables $server, to $sentTo', async ({ name, server, sentTo }) => {
  const { requests } = await openMarketplace();
  trackEvent(name, { guest_type: 'New' }, server ? { testGroup: true } : undefined);
  await sendsHaveLeft();
  const events = jest.mocked(analytics.logEvent).mock.calls;
  expect([...events.map(() => 'analytics'), ...requests.map((request) => request.name)]).toEqual(sentTo);
  if (name) expect(events).toEqual([[name, { guest_type: 'New' }]]);
});

test('server events carry the device and their properties as a text', async () => {
  const { requests } = await openMarketplace();
  await store.removeItem('uuid');
  trackBackEndEvent('home_view');
  // The event reads the stored id asynchronously. Without this wait the first event could pick up
  // 'device-1', which is stored next, and the expected request without a `uuid` would fail.
  await sendsHaveLeft();
  await store.setItem('uuid', 'device-1');
  trackBackEndEvent('spot_detail_view', '{"spot_id":"7"}');
  await sendsHaveLeft();
  expect(requests).toEqual([
    { name: 'trackEvent', variables: { name: 'home_view' } },
    {
      name: 'trackEvent',
      variables: { name: 'spot_detail_view', uuid: 'device-1', properties: '{"spot_id":"7"}' },
    },
  ]);
});

// An object is logged as its JSON, and attribute values become texts, so 5 arrives as '5'.
test.each([
  { message: 'Host calendar', attributes: undefined, lines: ['Host calendar'], set: [] },
  { message: { screen: 'Booking' }, attributes: undefined, lines: ['{"screen":"Booking"}'], set: [] },
  { message: '', attributes: { spotId: 5 }, lines: [], set: [{ spotId: '5' }] },
  { message: undefined, attributes: undefined, lines: [], set: [] },
])('crash log of $message with $attributes', ({ message, attributes, lines, set }) => {
  crashlyticsLog(message, attributes);
  expect(jest.mocked(crashReports.log).mock.calls.flat()).toEqual(lines);
  expect(jest.mocked(crashReports.setAttributes).mock.calls.flat()).toEqual(set);
});

// There is no expectation because an error that got through would itself fail the test. Two
// services throw at once and the third rejects later, which covers both ways of failing.
test('no failed send reaches its caller', async () => {
  const fail = () => {
    throw new Error('not started');
  };
  jest.mocked(braze.logEvent).mockImplementationOnce(fail);
  jest.mocked(startTrace).mockImplementationOnce(fail);
  jest.mocked(amplitude.track).mockRejectedValueOnce(new Error('offline'));

  trackBrazeEvent('search_performed');
  await trackAmplitudeEvent('homeview');
  const trace = await customTrace('login_trace');
  // `startTrace` threw, so there is no trace behind this object, yet `stop` can still be called.
  trace.stop();
});

test('records errors: a text as the message of one, and a refused page view', async () => {
  crashlyticsError('Session lost');
  // The page view handles its own rejection with `crashlyticsError` instead of going through
  // `send`, which is why this error is recorded and not dropped.
  jest.spyOn(graphqlClient, 'mutate').mockRejectedValueOnce(new Error('Offline'));
  trackEvent(TrackEvent.Home, {}, { testGroup: true });
  await sendsHaveLeft();
  const recorded = jest.mocked(crashReports.recordError).mock.calls.flat();
  expect(recorded).toEqual([new Error('Session lost'), new Error('Offline')]);
});
