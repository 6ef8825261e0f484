/*
 * Checks the texts of a dog's profile as tables of input and expected output, with many inputs
 * incomplete. A state without a city and a distance of 0 both add nothing to the place line.
 */
import { dayjs } from '@/data/rules/dayjs';
import { basicFacts, placeLine, traitsOf } from './dogFacts';

test.each([
  [{ owner: { id: '2', city: 'Seattle', stateShort: 'wa' }, distanceFrom: 2.4 }, 'Seattle, WA • 2.4 mi away'],
  [{ owner: { id: '2', city: 'Seattle' }, distanceFrom: null }, 'Seattle • '],
  [{ owner: { id: '2', stateShort: 'WA' }, distanceFrom: 3 }, '3 mi away'],
  [{ owner: { id: '2' }, distanceFrom: 0 }, ''],
  [{}, ''],
])('the place of %j', (dog, line) => expect(placeLine(dog)).toBe(line));

/**
 * A fixed day, passed in place of the default of now, keeps the expected ages from changing with
 * the date of the run.
 */
const TODAY = dayjs('2027-05-03');

// Born 2024-05-04, the dog is one day short of its third birthday and counts as 2; a birth in the
// future gives no chip.
test.each([
  [{ birthAt: '2026-06-03' }, ['🎂 <1yo']],
  [{ birthAt: '2024-03-03' }, ['🎂 3yo']],
  [{ birthAt: '2024-05-04' }, ['🎂 2yo']],
  [{ birthAt: '2032-06-03' }, []],
  [{ weight: 0, breeds: [], neutered: null }, []],
  [
    { breeds: ['Pug', 'mix'], weight: 12.5, gender: 'female' as const, neutered: false },
    ['🐕 Pug, mix', '⚖️ 12.5 lbs', '🐾 Female', '✂️ Intact'],
  ],
])('the facts of %j', (dog, facts) => expect(basicFacts(dog, TODAY)).toEqual(facts));

test('of the traits only those that are set show', () => {
  expect(traitsOf({ energyLevel: 'high', playstyleComment: '', reactiveComment: 'barks at bikes' })).toEqual([
    { title: 'Energy', text: 'High' },
    { title: 'Reactvity', text: 'Barks at bikes' },
  ]);
});
