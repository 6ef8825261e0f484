/*
 * Tests the range calendar and the date form by tapping today's cell in the real month calendar,
 * with mock setters in place of an owner. As no owner answers, new props come only from
 * `rerender`.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { dayjs } from '@/data/rules/dayjs';
import { today } from '@/data/rules/days';
import { DateRangeCalendar } from './DateRangeCalendar';
import { DateTimeForm } from './DateTimeForm';

/**
 * The space before the day number matters: without it, "3 May 2027" would also match the 13th and
 * the 23rd.
 */
const tapToday = () =>
  fireEvent.press(screen.getByLabelText(new RegExp(dayjs(today()).format(' D MMMM YYYY'))));

test('the range calendar hands both ends to its owner', () => {
  const setStartDate = jest.fn();
  const setEndDate = jest.fn();
  render(
    <DateRangeCalendar startDate={null} endDate={null} setStartDate={setStartDate} setEndDate={setEndDate} />,
  );
  tapToday();
  // One tap on an empty range sets both ends to the same day, each setter being called once.
  expect([setStartDate.mock.calls, setEndDate.mock.calls]).toEqual([[[today()]], [[today()]]]);
});

test('times and lengths wait for a day, and a day that is not available stays unchosen', () => {
  const setDate = jest.fn();
  const props = {
    setDate,
    timeOptions: [],
    setStartTime: jest.fn(),
    lengthOptions: [{ label: '1 hour', value: 1 }],
    setLengthVisiting: jest.fn(),
  };
  const field = (name: string) => screen.getByRole('combobox', { name });
  const { rerender } = render(<DateTimeForm {...props} />);
  expect(screen.getAllByText('Please select date')).toHaveLength(2);
  expect(field('Length')).toBeDisabled();
  tapToday();
  expect(setDate).toHaveBeenCalledWith(today());

  // Today is now both chosen and unavailable, which enables the pickers while the calendar has to
  // refuse the day.
  rerender(<DateTimeForm {...props} startDate={today()} unavailableDates={[today()]} />);
  expect(field('Length')).toBeEnabled();
  expect(within(field('Start time')).getByRole('option', { name: 'No options available' })).toBeTruthy();
  expect(within(field('Length')).getByRole('option', { name: 'Not selected' })).toBeTruthy();
  tapToday();
  // Still the one call from the first tap; the second added none.
  expect(setDate).toHaveBeenCalledTimes(1);
});
