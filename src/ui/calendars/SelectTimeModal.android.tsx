import { dayjs } from '@/data/rules/dayjs';
import { DatePicker } from '@/platform/date-picker';
import { firstPick, onDeviceClock } from './pickedTime';
import type { SelectTimeModalProps } from './selectTime';

/** Android's own dialog, which opens as soon as it is drawn. */
export const SelectTimeModal = ({
  time,
  onApplyPress,
  onClose,
  mode = 'time',
  showBlockEntireDay,
  onBlockEntireDay,
}: SelectTimeModalProps) => (
  <DatePicker
    mode={mode}
    value={onDeviceClock(firstPick(time)).toDate()}
    onChange={(picked) => {
      onApplyPress(dayjs(picked));
      onClose();
    }}
    onDismiss={onClose}
    neutralButton={
      showBlockEntireDay
        ? {
            label: 'Block entire day',
            onPress: () => {
              onBlockEntireDay?.(true);
              onClose();
            },
          }
        : undefined
    }
  />
);
