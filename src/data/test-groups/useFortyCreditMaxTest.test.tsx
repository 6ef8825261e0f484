/*
 * Renders the hook against a test marketplace and checks, for each set of stored values, which
 * exposures were sent, which group the user ended up with and whether the installation mark is
 * still stored. The store is filled before the hook renders, because the hook reads it as soon as
 * the user has loaded.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { store } from '@/platform/store';
import { signUp } from '../../../server/people/accounts';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { useFortyCreditMaxTest } from './useFortyCreditMaxTest';

const NAME = 'appFortyCreditMaxMobile';
const MARK = 'newFortyCreditMax';

// The marks are read back from localStorage below, so one row's leftovers would otherwise count in
// the next.
beforeEach(() => localStorage.clear());

test.each`
  situation                             | stored                          | visits | seen       | reported     | mark
  ${'a new installation'}               | ${{ [NAME]: '1', [MARK]: '1' }} | ${0}   | ${[true]}  | ${true}      | ${null}
  ${'an old one of someone who booked'} | ${{ [NAME]: '0' }}              | ${1}   | ${[false]} | ${false}     | ${null}
  ${'an old one of someone new'}        | ${{ [NAME]: '0' }}              | ${0}   | ${[false]} | ${undefined} | ${null}
  ${'no group yet'}                     | ${{ [MARK]: '1' }}              | ${0}   | ${[]}      | ${undefined} | ${'1'}
`('$situation: exposures $seen, reported $reported', async ({ stored, visits, seen, reported, mark }) => {
  await store.multiSet(Object.entries(stored));
  const { marketplace, requests } = await openMarketplace('ada@fennock.example');
  const ada = signUp(marketplace, { email: 'ada@fennock.example', firstname: 'Ada', lastname: 'Wu' });
  // Without the mark, only a reservation lets the hook report a group: one visit gives false in
  // the second row, none leaves undefined in the third.
  marketplace.reservations.slice(0, visits).forEach((visit) => Object.assign(visit, { userId: ada.id }));

  renderHook(useFortyCreditMaxTest, { wrapper: WithClient });
  // What must not happen has this long to happen.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await waitFor(() => {
    const exposures = requests.filter(({ name }) => name === 'viewFortyCreditMaxMobile');
    expect(exposures.map(({ variables }) => variables.testGroup)).toEqual(seen);
    expect(ada.testGroups[NAME]).toBe(reported);
    expect(localStorage.getItem(MARK)).toBe(mark);
  });
});
