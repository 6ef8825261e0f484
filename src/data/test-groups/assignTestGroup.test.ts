/*
 * Checks how assignTestGroup settles on a group from the stored text, the server's probability and
 * a fixed random number. Each row of the table also checks the two side effects: what the device
 * keeps and what the server was told. The last test covers a report that fails after the draw.
 */
import { crashReports } from '@/platform/crash-reports';
import { store } from '@/platform/store';
import { openMarketplace } from '../../../tests/marketplace';
import { assignTestGroup } from './assignTestGroup';

const NAME = 'appBasicOptionMobile';
const someone = { id: '1', testGroups: {} };
/**
 * The server already holds a group for this user, so nothing is reported, even when the device
 * disagrees.
 */
const controlOfServer = { id: '1', testGroups: { [NAME]: false } };

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

// In the last column, undefined means that no report reached the server. The probability is a
// percentage and the comparison is strict: with 30, a draw of 0.29 gives true and 0.3 gives false.
test.each`
  situation                                | stored   | probability  | random  | user               | group    | kept     | reported
  ${'a certain group'}                     | ${null}  | ${100}       | ${0.99} | ${someone}         | ${true}  | ${'1'}   | ${true}
  ${'a draw below the chance'}             | ${null}  | ${30}        | ${0.29} | ${someone}         | ${true}  | ${'1'}   | ${true}
  ${'a draw at the chance'}                | ${null}  | ${30}        | ${0.3}  | ${someone}         | ${false} | ${'0'}   | ${false}
  ${'a chance of 0'}                       | ${null}  | ${0}         | ${0}    | ${someone}         | ${null}  | ${null}  | ${undefined}
  ${'a test that does not run'}            | ${null}  | ${undefined} | ${0}    | ${someone}         | ${null}  | ${null}  | ${undefined}
  ${'nobody signed in'}                    | ${null}  | ${100}       | ${0}    | ${undefined}       | ${true}  | ${'1'}   | ${undefined}
  ${'a stored group new to the server'}    | ${'0'}   | ${100}       | ${0}    | ${someone}         | ${false} | ${'0'}   | ${false}
  ${'a stored group against the server’s'} | ${'1'}   | ${100}       | ${0}    | ${controlOfServer} | ${true}  | ${'1'}   | ${undefined}
  ${'an odd stored text'}                  | ${'yes'} | ${100}       | ${0}    | ${someone}         | ${false} | ${'yes'} | ${false}
  ${'an empty stored text'}                | ${''}    | ${100}       | ${0}    | ${someone}         | ${true}  | ${'1'}   | ${true}
`(
  'gives $group for $situation and reports $reported',
  async ({ stored, probability, random, user, group, kept, reported }) => {
    const { marketplace } = await openMarketplace('guest@fennock.example');
    // Without an entry the server knows no such test, which differs from an entry with the
    // probability 0; both rows expect null.
    if (probability !== undefined) marketplace.probabilities.push({ test: NAME, probability });
    if (stored !== null) await store.setItem(NAME, stored);
    jest.spyOn(Math, 'random').mockReturnValue(random);

    expect(await assignTestGroup({ testGroupName: NAME, user })).toBe(group);

    expect(await store.getItem(NAME)).toBe(kept);
    expect(marketplace.people[0]?.testGroups[NAME]).toBe(reported);
  },
);

test('a failed report costs this answer, not the group', async () => {
  const { marketplace, session } = await openMarketplace();
  marketplace.probabilities.push({ test: NAME, probability: 100 });

  // Nobody has a session here, so the draw succeeds and the report is refused. The group was
  // stored before the report, which is why the next call finds it, reports it and returns true
  // without drawing again.
  expect(await assignTestGroup({ testGroupName: NAME, user: someone })).toBe(null);
  expect(crashReports.recordError).toHaveBeenCalledWith(new Error('You need to sign in first.'));

  session.email = 'guest@fennock.example';
  expect(await assignTestGroup({ testGroupName: NAME, user: someone })).toBe(true);
  expect(marketplace.people[0]?.testGroups).toEqual({ [NAME]: true });
});
