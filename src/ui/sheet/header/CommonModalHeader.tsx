/*
 * Chooses and draws the header of a sheet that wasn't given one of its own. The two plain headers
 * are defined here and the other two are imported; all get the same props, of which each uses what
 * it needs. Their closing controls all run the `closeModal` that comes from the sheet.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { CloseOutlineButton } from '../../buttons/CloseOutlineButton';
import { Divider } from '../../layout/Divider';
import { Row } from '../../layout/Row';
import { SemiBoldM2, SemiBoldP } from '../../text/variants';
import { ModalHeaderStyle } from '../ModalHeaderStyle';
import type { SheetHeaderProps } from './DashHeader';
import { ModalHeaderDone } from './ModalHeaderDone';
import { ModalHeaderWithDash, type ModalHeaderWithDashProps } from './ModalHeaderWithDash';

/**
 * Without padding of its own, so the sheet has to supply it, as `CenteredCard` does for this
 * style.
 */
const ModalHeaderSimple = ({ closeModal, title }: SheetHeaderProps) => (
  <Row self="stretch">
    <SemiBoldM2 flex={1} role="heading">
      {title}
    </SemiBoldM2>
    <CloseOutlineButton iconSize={24} onPress={closeModal} />
  </Row>
);

/**
 * Ignores `rightButton`, which only the dash header draws.
 */
const ModalHeaderWithInfo = ({ closeModal, title }: SheetHeaderProps) => (
  <>
    <Row self="stretch" style={styles.header}>
      <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
      <SemiBoldP flex={1} margin={{ left: 8 }} role="heading">
        {title}
      </SemiBoldP>
      <CloseOutlineButton iconSize={20} onPress={closeModal} />
    </Row>
    <Divider />
  </>
);

export const CommonModalHeader = ({
  type,
  ...header
}: ModalHeaderWithDashProps & { type: ModalHeaderStyle }) => {
  switch (type) {
    case ModalHeaderStyle.Dash:
      return <ModalHeaderWithDash {...header} />;
    case ModalHeaderStyle.Simple:
      return <ModalHeaderSimple {...header} />;
    // `null` leaves no space behind, and no cross either: the sheet then needs another way to
    // close.
    case ModalHeaderStyle.Empty:
      return null;
    case ModalHeaderStyle.Done:
      return <ModalHeaderDone {...header} />;
    // Reached by `Info`, and by any member added to the enum without a case.
    default:
      return <ModalHeaderWithInfo {...header} />;
  }
};

const styles = StyleSheet.create({
  header: { padding: 16 },
});
