import { openCheckoutRoamcard } from './openCheckoutRoamcard';

const spot = { id: '101' };
const createdFrom = 'APP_SEARCH';
const calendar = ['SpotCalendar', { spot, createdFrom }];

test.each([
  // Both get the offer first, from the route "Roamcard", once it is built.
  ['nobody is signed in', undefined, calendar],
  ['a guest without a membership', { activeRoamcard: null }, calendar],
  ['a member', { activeRoamcard: true }, calendar],
])('%s', (_, user, target) => {
  const navigate = jest.fn();
  openCheckoutRoamcard({ navigate }, user, spot, createdFrom);
  expect(navigate.mock.calls).toEqual([target]);
});
