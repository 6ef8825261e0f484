import { format } from 'date-fns/format';
import { type ChangeEvent, useLayoutEffect, useRef } from 'react';
import { Palette } from '@/palette';
import type { DatePickerComponent } from './types';

/** The browser's own field; where there is a mouse it opens a calendar or a list of times. */
export const DatePicker: DatePickerComponent = ({ mode, value, maximumDate, onChange }) => {
  const input = useRef<HTMLInputElement>(null);
  const text = format(value, mode === 'date' ? 'yyyy-MM-dd' : 'HH:mm');
  // Not by its property: React would write it after each key, which starts the typed month or year over.
  useLayoutEffect(() => {
    if (input.current && input.current.value !== text) input.current.value = text;
  }, [text]);

  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // A field that is not filled in completely has no value. Dates out of range can be typed all the same:
    // the year 2024 begins as 0002.
    if (!target.value || target.validity.rangeUnderflow || target.validity.rangeOverflow) return;
    const changed = new Date(value);
    const [first = 0, second = 0, day = 0] = target.value.split(/[-:]/).map(Number);
    if (mode === 'date') changed.setFullYear(first, second - 1, day);
    else changed.setHours(first, second);
    onChange(changed);
  };
  return (
    <input
      ref={input}
      aria-label={mode === 'date' ? 'Date' : 'Time'}
      type={mode}
      min={mode === 'date' ? '1900-01-01' : undefined}
      max={maximumDate && format(maximumDate, 'yyyy-MM-dd')}
      step={mode === 'time' ? 30 * 60 : undefined}
      onChange={change}
      style={style}
    />
  );
};

const style = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 12px',
  border: `1px solid ${Palette.softGray}`,
  borderRadius: 4,
  background: Palette.white,
  color: Palette.darkGray,
  font: '16px WorkSans-Regular, system-ui, sans-serif',
} as const;
