/*
 * Checks that days keep their date between the stored dog, the form and the sent values in several
 * time zones, and how typed weights become numbers.
 */
import type { DogRecord } from '@/data/operations/dogs/dogs';
import { dayjs } from '@/data/rules/dayjs';
import { dogChanges, dogForm } from './dogForm';

const dog = { id: '1', birthAt: '2024-03-05' } as DogRecord;

test.each(['America/Los_Angeles', 'Asia/Kolkata', 'Pacific/Kiritimati'])(
  'a day stays the same day in %s',
  (zone) => {
    // Set before dogForm runs, because dayjs reads a bare date as local time.
    setTimeZone(zone);
    const form = dogForm(dog);
    expect(form.birthAt?.format('MM/DD/YYYY')).toBe('03/05/2024');
    // Late on purpose: in Los Angeles this moment is already January 1 in UTC.
    const rabiesNextDueAt = dayjs('2027-12-31T23:30');
    expect(dogChanges('1', { ...form, rabiesNextDueAt })).toMatchObject({
      birthAt: '2024-03-05T00:00:00.000Z',
      rabiesNextDueAt: '2027-12-31T23:30:00.000Z',
      dhppNextDueAt: null,
    });
  },
);

test.each([
  ['', 0],
  [' ', 0],
  ['12.5', 12.5],
  ['12,5', 12.5],
  ['32 lbs', 32],
  ['a lot', null],
])('the weight "%s" is sent as %s', (text, weight) =>
  expect(dogChanges('1', { ...dogForm(dog), weight: text }).weight).toBe(weight),
);
