import { dayjs } from '@/data/rules/dayjs';
import { DatePicker } from '@/platform/date-picker';
import { useBack } from '../sheet/layer/useBack';
import { firstPick, onDeviceClock } from './pickedTime';
import type { SelectTimeModalProps } from './selectTime';

/** Android's own dialog, which opens as soon as it is drawn. */
export const SelectTimeModal = ({
  time,
  maximumDate,
  onApplyPress,
  onClose,
  mode = 'time',
  showBlockEntireDay,
  onBlockEntireDay,
}: SelectTimeModalProps) => {
  // It closes for the page of a link, too.
  useBack(true, onClose);
  return (
    <DatePicker
      mode={mode}
      value={onDeviceClock(firstPick(time)).toDate()}
      maximumDate={maximumDate}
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
};
