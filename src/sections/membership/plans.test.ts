/*
 * Checks two sets of rules with small made-up memberships: which tiers a member is offered or can
 * step down to, and how the overview sums up a list. Both run as tables, so a new case is one more
 * row.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import { lowerPlans } from './manage/manageTexts';
import { overviewOf } from './overview/overviewOf';
import { offeredPlans } from './tiers/tierChange';

type Tier = Membership['roamcardType'];

/**
 * Makes a monthly membership with just the fields that the tested functions read. The id joins
 * tier and status, so entries that differ in either can be told apart.
 */
const of = (roamcardType: Tier, status: Membership['status'] = 'ACTIVE') => ({
  id: `${roamcardType} ${status}`,
  period: 'MONTHLY' as const,
  roamcardType,
  status,
});

// In these rows Essential is offered only to a member who has it. Outside the test group the same
// holds for Basic: the gold member sees it in the group's list and not in the other.
test.each<[Tier, string[], string[], string[]]>([
  // Offered to the test group, to everybody else, and before a cancellation.
  [
    'essential',
    ['Basic', 'Essential', 'Bronze', 'Silver', 'Gold'],
    ['Essential', 'Bronze', 'Silver', 'Gold'],
    ['Basic'],
  ],
  ['basic', ['Basic', 'Bronze', 'Silver', 'Gold'], ['Basic', 'Bronze', 'Silver', 'Gold'], []],
  [
    'gold',
    ['Basic', 'Bronze', 'Silver', 'Gold'],
    ['Bronze', 'Silver', 'Gold'],
    ['Basic', 'Bronze', 'Silver'],
  ],
  ['bronze_no_disc', ['Basic', 'Bronze', 'Silver', 'Gold'], ['Bronze', 'Silver', 'Gold'], []],
])('tiers for a member with "%s"', (tier, inGroup, others, lower) => {
  // Titles are compared as lists, so the order of the tiers is tested along with the choice.
  const titles = (plans: { title: string }[]) => plans.map(({ title }) => title);
  expect(titles(offeredPlans(of(tier), tier, true))).toEqual(inGroup);
  expect(titles(offeredPlans(of(tier), tier, false))).toEqual(others);
  expect(titles(lowerPlans(of(tier)))).toEqual(lower);
});

const ended = of('bronze', 'CANCELED');
const bronze = of('bronze');
const ofSpot = of(null);

// The row with the plan behind others covers three rules at once: the ended plan is dropped, the
// remaining two are counted, and bronze moves ahead of the spot.
test.each([
  ['nothing', [], 'You are not an active member', [], false],
  ['an ended plan', [ended], 'You are not an active member', [], false],
  ['an ended membership of a spot', [of(null, 'CANCELED')], 'You have 0 active memberships', [], true],
  [
    'the plan behind others',
    [ended, ofSpot, bronze],
    'You have 2 active memberships',
    [bronze, ofSpot],
    false,
  ],
  ['a membership of a spot', [ofSpot], 'You have 1 active membership', [ofSpot], true],
])('the overview of %s', (_, memberships, headline, shown, hasPlaceholder) => {
  // `toMatchObject` leaves `isEmpty` unchecked, but `shown` must still have the same length and
  // order.
  expect(overviewOf(memberships)).toMatchObject({ headline, shown, hasPlaceholder });
});
