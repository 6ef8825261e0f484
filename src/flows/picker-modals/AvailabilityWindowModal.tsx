/*
 * Lets a host choose how far ahead guests or members can book. Tapping an option only marks it in
 * local state; the button hands the marked one to `pick`, and closing the sheet otherwise applies
 * nothing.
 */
import { useState } from 'react';
import { Button } from '@/ui/buttons/Button';
import { PickerModalListItem } from '@/ui/pickers/PickerModalListItem';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { MediumM2 } from '@/ui/text/variants';
import { AVAILABLE_WINDOW_OPTIONS } from './availableWindowOptions';
import { usePick } from './usePick';

type BookingWindow = string | number;

export interface AvailabilityWindowParams {
  /** Whose window it is: "guest", or anything else for members. */
  type: string;
  /**
   * May come as the string "30" while the option holds the number 30, so the two are compared as
   * strings.
   */
  selected: BookingWindow;
  /**
   * Gets a tapped option's own value, but `selected` just as it came if nothing else was tapped.
   */
  onApplyPress: (value: BookingWindow) => void;
}

export const AvailabilityWindowModal = ({
  type,
  selected,
  onApplyPress,
  onModalHide,
}: AvailabilityWindowParams & { onModalHide: () => void }) => {
  const { pick, sheet } = usePick(onApplyPress, onModalHide);
  // Reads `selected` at mounting only; a later change of it doesn't move the mark.
  const [chosen, setChosen] = useState(selected);
  const forGuests = type === 'guest';

  return (
    <CommonModal {...sheet} title={forGuests ? 'Availability window' : 'Member-only availability window'}>
      <ModalBody>
        <MediumM2 align="center" margin={{ bottom: 16 }}>
          {`How far in advance can\n${forGuests ? 'guests' : 'members'} book?`}
        </MediumM2>
        {AVAILABLE_WINDOW_OPTIONS.map(({ value, label }) => (
          <PickerModalListItem
            key={value}
            text={label}
            selected={String(value) === String(chosen)}
            onPress={() => setChosen(value)}
          />
        ))}
        <Button title="Apply changes" onPress={() => pick(chosen)} />
      </ModalBody>
    </CommonModal>
  );
};
