/*
 * Drives the four-day strip through a small owner component that keeps its state, as a screen
 * would. Each change of the days and each call that ends "Open now" is logged in `steps`, so one
 * list shows both what happened and in which order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { Day } from '@/data/rules/days';
import { CalendarFrourDays } from './CalendarFrourDays';

const steps: string[] = [];
const slot: { current?: string } = {};

/** Starts before today, where an earlier choice may have left it. */
const Strip = ({ disabled }: { disabled?: boolean }) => {
  const [firstDay, setFirstDay] = useState('2027-05-02');
  const [chosen, setChosen] = useState<Day[]>(['2027-05-04']);
  return (
    <CalendarFrourDays
      selectedDay={firstDay}
      onDayPress={setFirstDay}
      availableDays={chosen}
      onSetAvailableDays={(change) => {
        const days = change(chosen);
        // Logs only the day numbers: "2027-05-04" and "2027-05-05" become "4,5".
        steps.push(days.map((day) => Number(day.slice(-2))).join());
        setChosen(days);
      }}
      unavailableDays={[]}
      disabled={disabled}
      disabledOpenNow={() => steps.push('open now off')}
      updateStateRef={slot}
    />
  );
};

beforeEach(() => {
  steps.length = 0;
  // The clock stands at noon on May 3, so the strip from May 2 to 5 holds one past day, today and
  // two later ones.
  jest.useFakeTimers({ now: new Date('2027-05-03T12:00') });
});
afterEach(() => {
  jest.useRealTimers();
});

const tap = (...days: string[]) => {
  for (const day of days) fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(`${day}$`) }));
};

test('days are chosen in the order of the taps; past ones can’t be', () => {
  render(<Strip />);
  tap('May 5', 'May 2', 'May 4', 'May 3', 'May 4');
  // From May 4 chosen: 5 is added, 2 is past and logs nothing, 4 is taken out, 3 is added, and 4
  // comes back at the end.
  expect(steps).toEqual(['4,5', '5', '5,3', '5,3,4']);
  expect(slot.current).toBe('dates');

  fireEvent.press(screen.getByRole('button', { name: 'Later days' }));
  expect(screen.getByText('May 6 - 9')).toBeTruthy();
});

test('a tap while "Open now" is on ends that and counts', () => {
  render(<Strip disabled />);
  tap('May 5');
  expect(steps).toEqual(['open now off', '4,5']);
});
