/*
 * Draws an info icon, the title and a closing cross in one row, with a divider beneath.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { CloseOutlineButton } from '../buttons/CloseOutlineButton';
import { Divider } from '../layout/Divider';
import { Row } from '../layout/Row';
import { SemiBoldP } from '../text/variants';
import type { SheetHeaderProps } from './DashHeader';

export const ModalHeaderWithInfo = ({ closeModal, title }: SheetHeaderProps) => (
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

/**
 * The padding belongs to the row alone, so the divider isn't indented by it. Moved to a box around
 * both, it would shorten the line.
 */
const styles = StyleSheet.create({
  header: { padding: 16 },
});
