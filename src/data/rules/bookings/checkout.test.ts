/*
 * Checks how checkout sorts errors, reads the answer to a promo code, warns of a visit that is
 * near and writes its times on one line. The cases about time run under three device zones, since
 * neither the warning nor the text may change with the device. The warning takes its `now` from
 * the faked clock, which each case sets before the call.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { formattedAvailableDate, isStripeError, promoCodeStatus, warnAboutBooking } from './checkout';

test.each([
  [new Error('Your Card was declined'), true],
  [new Error('Your roamcard has ended'), false],
  [new Error('Your Roamcard needs a new card'), true],
  [
    new CombinedGraphQLErrors({ errors: [{ message: 'Declined', extensions: { stripe: 'declined' } }] }),
    true,
  ],
  [new CombinedGraphQLErrors({ errors: [{ message: 'Taken', extensions: { stripe: null } }] }), false],
  [{ graphQLErrors: [{ message: 'Declined', extensions: { stripe: {} } }] }, true],
  [{}, false],
])('%j is a card failure: %s', (error, expected) => {
  // "Roamcard" is cut out before "card" is looked for, so the third message counts only for its
  // last word. An empty `stripe` object counts too, being truthy; null does not.
  expect(isStripeError(error)).toBe(expected);
});

test.each([
  [{ error: 'expired' }, 'DOG', 'error'],
  [{ error: null }, 'DOG', 'success'],
  [{ error: null }, '', null],
  [undefined, 'DOG', null],
])('the answer %j to the code "%s" is %s', (result, code, status) => {
  expect(promoCodeStatus(result, code)).toBe(status);
});

describe.each(['America/Los_Angeles', 'Europe/Berlin', 'Asia/Kolkata'])('on a device in %s', (device) => {
  beforeAll(() => setTimeZone(device));
  afterAll(() => jest.useRealTimers());

  test.each([
    ['2024-03-05', 10, '2024-03-05T20:00:59Z', true],
    ['2024-03-05', 10, '2024-03-05T20:01:00Z', false],
    ['2024-03-05', 10, '2024-03-05T16:00:00Z', true],
    ['2024-03-05', 10, '2024-03-05T15:59:00Z', false],
    ['2024-03-05', 0, '2024-03-05T08:00:00Z', false],
    // The clocks have moved on since midnight: 10:00 is an hour earlier.
    ['2024-03-10', 10, '2024-03-10T15:00:00Z', true],
  ])('%s at %i in Los Angeles is near %s: %s', (date, hour, now, near) => {
    jest.useFakeTimers({ now: new Date(now) });
    // 10:00 on March 5 is 18:00 UTC. At 20:00:59 the distance of 120 minutes and 59 seconds is cut
    // to 120 and still counts; at 20:01:00 it is 121.
    expect(warnAboutBooking(date, hour, 'America/Los_Angeles')).toBe(near);
  });

  test.each([
    [9.5, 1.5, 'Sun March 10, 9:30 am - 11 am'],
    [23, 2, 'Sun March 10, 11 pm - 1 am'],
    [1, 1.5, 'Sun March 10, 1 am - 2:30 am'],
  ])('a visit at %d for %d hours reads %s', (startTime, length, text) => {
    const visit = { startDate: '2024-03-10', startTime, length };
    // The hours are added in UTC, so 1 am and 1.5 hours give 2:30 am even on the day Los Angeles
    // skips that time. A visit past midnight shows only the date of its start.
    expect(formattedAvailableDate(visit)).toBe(text);
  });
});
