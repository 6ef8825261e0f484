/*
 * Checks that confirming or changing the end time through the Android clock dialog leaves the last
 * day of a longer block alone, whatever zone the phone is in. The hook is driven through its own
 * pickers, the time modal is rendered around a mocked dialog, and the prepared request is
 * compared.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import type { DatePickerProps } from '@/platform/date-picker/types';
import { SelectTimeModal } from '@/ui/calendars/SelectTimeModal.android';
import { preparedBlockForRequest } from './blockForm';
import { useBlockForm } from './useBlockForm';

const mockDialog = jest.fn<null, [DatePickerProps]>(() => null);
jest.mock('@/platform/date-picker', () => ({ DatePicker: (props: DatePickerProps) => mockDialog(props) }));

const AUCKLAND = 'Pacific/Auckland';

test.each([
  ['Asia/Kolkata', 'confirmed as it stands', []],
  ['America/Los_Angeles', 'confirmed as it stands', []],
  ['America/Los_Angeles', 'set to 5:00 PM and back', [17]],
])('on an Android phone in %s a longer block keeps its last day when its end is %s', (device, _, hours) => {
  setTimeZone(device);
  const { result } = renderHook(() => useBlockForm('2026-04-04', AUCKLAND));
  act(() => result.current.openPicker('END_DATE_DAY'));
  act(() => result.current.dayPicker.onApplyPress('2026-04-06'));

  for (const hour of [...hours, 0]) {
    act(() => result.current.openPicker('END_DATE_TIME'));
    const { timePicker } = result.current;
    render(<>{timePicker && <SelectTimeModal {...timePicker} />}</>);
    const { value, onChange } = mockDialog.mock.lastCall![0];
    // The dialog hands back the hour and the minute alone.
    act(() => onChange(new Date(new Date(value).setHours(hour, 0, 0, 0))));
  }
  // Auckland's clocks go back on 5 April 2026, so midnight of the 4th is 11:00 UTC on the 3rd
  // (+13), while 23:59 of the 6th is 11:59 UTC (+12).
  expect(preparedBlockForRequest(result.current.form, AUCKLAND)).toMatchObject({
    starts: '2026-04-03T11:00:00.000Z',
    ends: '2026-04-06T11:59:00.000Z',
  });
});
