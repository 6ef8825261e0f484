/*
 * Shows a picker in a sheet with a button to apply what it stands at. Turning the picker changes
 * only the state kept here, and the owner gets the time when the button is pressed, so closing the
 * sheet in another way drops the choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { DatePicker } from '@/platform/date-picker';
import { WideButton } from '../buttons/WideButton';
import { CommonModal, ModalBody } from '../sheet/CommonModal';
import { RegularP } from '../text/variants';
import { TouchableDashText } from '../touchables/TouchableDashText';
import { firstPick, onDeviceClock } from './pickedTime';
import type { SelectTimeModalProps } from './selectTime';

/** Picks one date or one time of day, in steps of half an hour. Its owner draws it only while it is open. */
export const SelectTimeModal = ({
  time,
  maximumDate,
  onApplyPress,
  onClose,
  present = false,
  mode = 'time',
  type = '',
  title = `Select ${type} time`,
  buttonTitle = `Apply ${type} time`,
  showBlockEntireDay,
  onBlockEntireDay,
}: SelectTimeModalProps) => {
  // Read from `time` once, when the component mounts. A later change of that prop doesn't move the
  // picker, which is why a new opening needs a new mount.
  const [choice, setChoice] = useState(() => firstPick(time));
  // The choice is handed over before the sheet closes. `onClose` is also passed as `onModalHide`,
  // so it should bear being called more than once for one closing.
  const apply = () => {
    onApplyPress(choice);
    onClose();
  };

  return (
    <CommonModal
      title={title}
      present={present}
      onClose={onClose}
      onModalHide={onClose}
      // A finger that turns the iPhone's wheel would pull the sheet away.
      swipeDirection={null}
    >
      <ModalBody>
        <View style={styles.body}>
          <DatePicker
            mode={mode}
            value={onDeviceClock(choice).toDate()}
            maximumDate={maximumDate}
            onChange={(picked) => setChoice(dayjs(picked))}
          />
          <WideButton title={buttonTitle} onPress={apply} />
          {showBlockEntireDay && (
            <>
              <RegularP align="center">Or</RegularP>
              <TouchableDashText onPress={() => onBlockEntireDay?.(true)} style={styles.entireDay}>
                <RegularP>Block entire day</RegularP>
              </TouchableDashText>
            </>
          )}
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  entireDay: { alignSelf: 'center' },
});
