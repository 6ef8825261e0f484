import type { Dayjs } from '@/data/rules/dayjs';

export interface SelectTimeModalProps {
  time: Dayjs;
  /** No later one can be picked. */
  maximumDate?: Date;
  /** The picked date and clock in the device's zone; who works in another one reads the fields anew. */
  onApplyPress: (time: Dayjs) => void;
  onClose: () => void;
  present?: boolean;
  mode?: 'time' | 'date';
  /** The word of the default texts, such as "start". */
  type?: string;
  title?: string;
  buttonTitle?: string;
  showBlockEntireDay?: boolean;
  onBlockEntireDay?: (entireDay: true) => void;
}
