import { useState } from 'react';
import type { PickerItem } from '@/platform/option-picker/types';
import { CommonModal, type CommonModalProps, CustomModalBody, ModalHeader } from './CommonModal';
import { ModalHeaderDone } from './header/ModalHeaderDone';
import { OptionList } from './OptionList';

interface OptionWheelSheetProps<Value> extends Omit<CommonModalProps, 'children'> {
  items: readonly PickerItem<Value>[];
  /** Gets the chosen option when the sheet closes; without a choice it isn't called. */
  onChoose: (value: Value) => void;
}

/** Offers a list of options, of which one is taken with "Done". */
export const OptionWheelSheet = <Value,>({
  items,
  onChoose,
  onClose,
  ...sheet
}: OptionWheelSheetProps<Value>) => {
  const [index, setIndex] = useState<number>();
  const close = () => {
    onClose();
    setIndex(undefined);
    const chosen = index === undefined ? undefined : items[index];
    if (chosen) onChoose(chosen.value);
  };
  return (
    <CommonModal title="Options" swipeDirection={null} {...sheet} onClose={close}>
      <ModalHeader>
        <ModalHeaderDone closeModal={close} />
      </ModalHeader>
      <CustomModalBody>
        <OptionList items={items} index={index} onChange={setIndex} />
      </CustomModalBody>
    </CommonModal>
  );
};
