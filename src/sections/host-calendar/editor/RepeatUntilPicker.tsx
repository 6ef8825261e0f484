import { REPEAT_UNTIL_OPTIONS } from '@/data/rules/bookings/calendarBlockOptions';
import { PickerSelect } from '@/ui/pickers/PickerSelect';

interface RepeatUntilPickerProps {
  /** A last day is chosen. */
  value: boolean;
  /** That day, which then shows in place of the choice. */
  date: string;
  onChange: (value: boolean) => void;
}

export const RepeatUntilPicker = ({ value, date, onChange }: RepeatUntilPickerProps) => (
  <PickerSelect
    aria-label="Repeat until"
    items={REPEAT_UNTIL_OPTIONS}
    value={value ? '1' : '0'}
    label={value ? date : undefined}
    onChange={(choice) => onChange(choice === '1')}
  />
);
