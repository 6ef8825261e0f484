/*
 * Checks that only a member goes straight to the calendar, while a signed-out person and a guest
 * without a membership get the offer. Comparing the whole list of calls also proves that there is
 * exactly one navigation.
 */
import { openCheckoutRoamcard } from './openCheckoutRoamcard';

const spot = { id: '101' };
const createdFrom = 'APP_SEARCH';
const calendar = ['SpotCalendar', { spot, createdFrom }];
const offer = ['Roamcard', { spot, createdFrom, source: 'APP_CHECKOUT' }];

test.each([
  ['nobody is signed in', undefined, offer],
  ['a guest without a membership', { activeRoamcard: null }, offer],
  ['a member', { activeRoamcard: true }, calendar],
])('%s', (_, user, target) => {
  const navigate = jest.fn();
  openCheckoutRoamcard({ navigate }, user, spot, createdFrom);
  expect(navigate.mock.calls).toEqual([target]);
});
