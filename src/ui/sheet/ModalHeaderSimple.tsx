/*
 * Draws a title and a closing cross in one row; it has no padding, so the distance must come from
 * the sheet around it.
 */
import { CloseOutlineButton } from '../buttons/CloseOutlineButton';
import { Row } from '../layout/Row';
import { SemiBoldM2 } from '../text/variants';
import type { SheetHeaderProps } from './DashHeader';

export const ModalHeaderSimple = ({ closeModal, title }: SheetHeaderProps) => (
  <Row self="stretch">
    <SemiBoldM2 flex={1} role="heading">
      {title}
    </SemiBoldM2>
    <CloseOutlineButton iconSize={24} onPress={closeModal} />
  </Row>
);
