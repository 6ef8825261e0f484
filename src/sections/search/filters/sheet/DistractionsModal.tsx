/*
 * Explains in a sheet that the distractions meant are those noticed from the spot, not company
 * inside it. Whoever renders it decides when it is present and closes it through `onClose`.
 */
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { BoldItalicP, RegularP } from '@/ui/text/variants';

interface DistractionsModalProps extends SheetProps {
  title: string;
}

export const DistractionsModal = ({ title, present, onClose }: DistractionsModalProps) => (
  <CommonModal title={title} present={present} onClose={onClose}>
    <ModalBody>
      <RegularP margin={{ bottom: 40 }}>
        Only the people and dogs included in your booking can be in the spot during your visit. This section
        refers to distractions seen/heard <BoldItalicP>from</BoldItalicP> the spot.
      </RegularP>
    </ModalBody>
  </CommonModal>
);
