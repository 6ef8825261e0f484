/*
 * Plays whole journeys of a guest through the membership pages, against a server whose records the
 * tests can change and whose answers they can hold back, lose or make fail. The tests press
 * buttons by their names, then check the texts, the open pages and the server's records. Where a
 * sheet leaves a step waiting, finishDelays runs it before the test goes on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { appsFlyer } from '@/platform/appsflyer';
import { tikTok } from '@/platform/tiktok';
import { finishDelays } from '@/ui/sheet/afterDelay';
import type { MembershipRecord } from '../../../server/memberships/records';
import { focusedParams, modeStack, open, openApp, shown } from '../../../tests/app';

const GUEST_ID = '1';

/**
 * Waits until a button of that name is there and presses the last one, since more than one can
 * match.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);

/** The guest is about to start the free trial. */
const openPriceSheet = async () => {
  const server = await openApp('guest@fennock.example');
  open('Roamcard', { screen: 'RoamcardStart' });
  await press('Try for Free');
  const start = await screen.findByRole('button', { name: 'Start 7-day free trial' });
  await waitFor(() => expect(start).toBeEnabled());
  /** Gives the guest a membership like the sample one. */
  const addMembership = (changes: Partial<MembershipRecord>) =>
    server.marketplace.memberships.push({
      ...server.marketplace.memberships[0]!,
      ...changes,
      id: '9',
      userId: GUEST_ID,
    });
  return { ...server, start, addMembership };
};

/** The guest holds a sample membership, and looks at it. */
const openMember = async (id: string, changes = {}) => {
  const server = await openApp('guest@fennock.example');
  const membership = server.marketplace.memberships.find((one) => one.id === id)!;
  // This is the server's own record, changed in place before the membership page opens. Tests read
  // the same object afterwards to see what the server has stored.
  Object.assign(membership, { userId: GUEST_ID, ...changes });
  open('SpotMembership');
  return { ...server, membership };
};

// The memberships keep failing until mend is called, so the page must offer another try rather
// than claim that there is no membership.
test('who can’t be recognised as a member isn’t told to buy', async () => {
  const { marketplace } = await openApp('guest@fennock.example');
  const mend = marketplace.mishaps.keep('User.memberships', 'failure');
  open('SpotMembership');
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('You are not an active member')).toBeNull();
  mend();
  fireEvent.press(tryAgain);
  expect(await screen.findByText('You are not an active member')).toBeVisible();
});

// The second press on the same button must not send a second request, hence the count of one. The
// charge is twelve months at $96, which is 1152, less 192 for the paid year: 960.
test('one press changes the tier, and the page follows', async () => {
  const { membership, requests } = await openMember('1');
  await press('Manage my membership');
  await press('Change your tier');
  fireEvent.press(await screen.findByRole('radio', { name: /\$96/ }));
  await press('Select this tier');
  const upgrade = await screen.findByRole('button', { name: 'Upgrade my membership' });
  await waitFor(() => expect(upgrade).toBeEnabled());
  fireEvent.press(upgrade);
  fireEvent.press(upgrade);
  expect(await screen.findByText('Changes applied successfully')).toBeVisible();
  // A year of Gold less the year of Bronze that is paid for.
  expect(membership.charges.at(-1)).toMatchObject({ amount: 960 });
  expect(requests.filter(({ name }) => name === 'updateGuestMembership')).toHaveLength(1);
  expect(await screen.findByText('$96 / month, billed annually (Gold)')).toBeVisible();
});

// The server is made to open the profile while the change is under way, so the success arrives
// when the guest is elsewhere. Going back must then not show the tier page.
test('a tier that is changed after a link has led away leaves no page to change it again', async () => {
  const { marketplace } = await openMember('1');
  await press('Manage my membership');
  await press('Change your tier');
  const pages = shown();
  fireEvent.press(await screen.findByRole('radio', { name: /\$96/ }));
  await press('Select this tier');
  const upgrade = await screen.findByRole('button', { name: 'Upgrade my membership' });
  await waitFor(() => expect(upgrade).toBeEnabled());
  marketplace.mishaps.set('updateMembership', (work) => {
    open('Guest', { screen: 'GuestProfile' });
    return work();
  });
  fireEvent.press(upgrade);
  await screen.findByText('Changes applied successfully');
  act(() => navigationRef.goBack());
  // Proves that shown() did list the page earlier; otherwise the next check could pass for a
  // misspelt name.
  expect(pages).toContain('RoamcardSelectTier');
  expect(shown()).not.toContain('RoamcardSelectTier');
});

// The member goes from Gold to the $48 tier. The second offer must start at the $8 plan, since the
// choice kept from the first round would be the tier now held.
test('who has taken a lower tier is offered the ones below it next', async () => {
  await openMember('1', { roamcardType: 'gold_new' });
  await press('Manage my membership');
  await press('Cancel my membership');
  fireEvent.press(await screen.findByRole('radio', { name: /\$48/ }));
  await press('Switch to a lower tier');
  const confirm = await screen.findByRole('button', { name: 'Confirm changes' });
  await waitFor(() => expect(confirm).toBeEnabled());
  fireEvent.press(confirm);
  await screen.findByText('Changes applied successfully');

  await press('Cancel my membership');
  expect(await screen.findByRole('radio', { name: /\$8/ })).toBeChecked();
  await press('Switch to a lower tier');
  expect(await screen.findByRole('button', { name: 'Confirm changes' })).toBeVisible();
});

// The server already says ACTIVE while the sheet still has its renewal button, so the sheet must
// not change its words when the membership does.
test('the sheet tells of a renewal until it goes, though the membership is renewed already', async () => {
  const { membership } = await openMember('4', { status: 'ABOUT_TO_CANCEL' });
  await press('Renew Membership');
  const renew = await screen.findByRole('button', { name: 'Turn membership renewal back on' });
  await waitFor(() => expect(renew).toBeEnabled());
  fireEvent.press(renew);
  expect(await screen.findByText('Browse spots')).toBeOnTheScreen();
  expect(membership.status).toBe('ACTIVE');
  expect(screen.getByRole('button', { name: 'Turn membership renewal back on' })).toBeVisible();
});

// The first confirmation has no reason and stops at the error. The second reaches the server,
// which stores the cancellation though its answer is lost, and the app must still move on as after
// a success.
test('a trial ends with a reason, also when the answer gets lost', async () => {
  const { membership, marketplace } = await openMember('2');
  await press('Manage my membership');
  await press('Cancel my membership');
  await press('Continue to cancel');
  act(finishDelays);
  await press('Confirm cancellation');
  expect(screen.getByText('Please select a reason.')).toBeVisible();

  fireEvent.press(screen.getByRole('radio', { name: 'Not using enough' }));
  marketplace.mishaps.set('cancelMembership', 'lost answer');
  await press('Confirm cancellation');
  // A trial ends in the overview, not on the cancelled page, and the pages of the cancellation are
  // gone from the stack.
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SpotMembership', 'MembershipAllSubscriptions']));
  expect(modeStack()).toEqual(['GuestTabs', 'SpotMembership']);
  expect(focusedParams()).toMatchObject({ cancelFlow: true, membership: { id: '2' } });
  expect(membership.cancellation).toMatchObject({ reasonPredefined: 'NOT_USING' });
  expect(await screen.findByText('You are not an active member')).toBeVisible();
});

// The server's work waits until answer is called, and by then the guest is on the favorites page.
// The trial events must still be sent, and the guest must stay there.
test('a trial that begins after the guest has gone on is reported like any other', async () => {
  const { marketplace, start } = await openPriceSheet();
  let answer: (() => void) | undefined;
  marketplace.mishaps.set('startMembershipV2', (work) =>
    new Promise<void>((resolve) => (answer = resolve)).then(work),
  );
  fireEvent.press(start);
  act(finishDelays);
  await waitFor(() => expect(answer).toBeDefined());

  open('FavoritesScreen');
  answer!();
  await waitFor(() => expect(tikTok.logStartTrial).toHaveBeenCalled());
  expect(appsFlyer.logEvent).toHaveBeenCalledWith('af_start_trial', expect.anything());
  expect(shown()).toEqual(['Guest', 'FavoritesScreen']);
});

// The membership is added while the price sheet is already open. With an active one, no start
// request may be sent at all; with an ended one, the request goes out once and still no trial
// begins.
test.each([
  [
    'another one began elsewhere',
    { active: true },
    'You already have a membership',
    'You have 1 active membership',
  ],
  [
    'one has ended',
    { active: false, status: 'CANCELED' },
    /free trial is for new members/,
    /Become a member/,
  ],
])('no membership begins, and the guest sees why, when %s', async (_, changes, message, then) => {
  const { requests, start, addMembership } = await openPriceSheet();
  addMembership(changes);
  fireEvent.press(start);
  act(finishDelays);
  expect(await screen.findByText(message)).toBeVisible();
  expect(await screen.findByText(then)).toBeVisible();
  expect(screen.queryByText(/Congratulations/)).toBeNull();
  expect(requests.filter(({ name }) => name === 'startMembershipV2')).toHaveLength(changes.active ? 0 : 1);
});

// The added record must not stand in the way of a trial. The new membership comes after it in the
// list, so at(-1) is the one that has just begun.
test('who has a membership of something else becomes a member like anybody', async () => {
  const { marketplace, start, addMembership } = await openPriceSheet();
  addMembership({ roamcardType: '', hadTrial: false });
  fireEvent.press(start);
  act(finishDelays);
  expect(await screen.findByText(/Congratulations/)).toBeVisible();
  expect(marketplace.memberships.at(-1)).toMatchObject({ userId: GUEST_ID, status: 'FREE_TRIAL' });
});
