import type { ReactNode } from 'react';

export interface PickerItem<Value> {
  label: string;
  value: Value;
  /** The choice opens something, and counts each time that it is made. */
  opensMore?: boolean;
}

export interface OptionPickerProps<Value> {
  items: readonly PickerItem<Value>[];
  value: Value;
  /** Gets the choice once it is final: when iOS closes its wheel, changed or not, and elsewhere at once. */
  onChoose: (value: Value) => void;
  disabled?: boolean;
  'aria-label'?: string;
}

/**
 * Lies unseen over the whole of the view that it stands in, where a press opens the system's list of options.
 * What the view shows is its owner's.
 */
export type OptionPickerComponent = <Value>(props: OptionPickerProps<Value>) => ReactNode;
