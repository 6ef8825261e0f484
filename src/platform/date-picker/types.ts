import type { ReactNode } from 'react';

export interface DatePickerProps {
  /** Times are picked in steps of half an hour. */
  mode: 'date' | 'time';
  /** Shown and picked in the device's zone. */
  value: Date;
  /** No later one can be picked. */
  maximumDate?: Date;
  onChange: (value: Date) => void;
  /** Android: the dialog was closed without a choice. */
  onDismiss?: () => void;
  /** Android: a third button of the dialog. */
  neutralButton?: { label: string; onPress: () => void };
}

/**
 * The system's picker of a date or a time. Android opens it as a dialog as soon as it is drawn, and reports one
 * choice; elsewhere it stands in its place and reports every change.
 */
export type DatePickerComponent = (props: DatePickerProps) => ReactNode;
