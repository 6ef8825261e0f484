import { WideButton } from '../buttons/WideButton';
import { RegularP } from '../text/variants';
import { CommonModal, type CommonModalProps, ModalBody } from './CommonModal';

interface InfoSheetProps extends CommonModalProps {
  text?: string;
  buttonTitle?: string;
}

/** A sheet to read and close. Its children stand between the text and the button. */
export const InfoSheet = ({ text, buttonTitle = 'Ok, close', children, ...sheet }: InfoSheetProps) => (
  <CommonModal {...sheet}>
    <ModalBody>
      {!!text && <RegularP margin={{ bottom: 24 }}>{text}</RegularP>}
      {children}
      <WideButton size="default" title={buttonTitle} onPress={sheet.onClose} />
    </ModalBody>
  </CommonModal>
);
