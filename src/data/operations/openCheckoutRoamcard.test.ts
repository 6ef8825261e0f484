/*
 * Checks where checkout leads: a member goes straight to the spot's calendar, anybody else to the
 * membership offer.
 */
import { openCheckoutRoamcard } from './openCheckoutRoamcard';

const spot = { id: '101' };
const createdFrom = 'APP_SEARCH';
const offer = ['Roamcard', { createdFrom, source: 'APP_CHECKOUT', spot }];

test.each([
  ['nobody is signed in', undefined, offer],
  ['a guest without a membership', { activeRoamcard: null }, offer],
  ['a member', { activeRoamcard: true }, ['SpotCalendar', { spot, createdFrom }]],
])('%s', (_, user, target) => {
  const navigate = jest.fn();
  openCheckoutRoamcard({ navigate }, user, spot, createdFrom);
  // Comparing all calls also rules out a second navigation.
  expect(navigate.mock.calls).toEqual([target]);
});
