/*
 * Draws a title with a "Done" button instead of a cross, and a divider beneath.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Divider } from '../../layout/Divider';
import { Row } from '../../layout/Row';
import { SemiBoldM2, SemiBoldP } from '../../text/variants';
import type { SheetHeaderProps } from './DashHeader';

/**
 * "Done" just calls `closeModal`; `OptionWheelSheet` passes a function that also hands over the
 * choice. Without a title the empty heading still fills the row and keeps the button at the right.
 */
export const ModalHeaderDone = ({ closeModal, title }: SheetHeaderProps) => (
  <>
    <Row self="stretch" style={styles.header}>
      <SemiBoldP flex={1} margin={{ left: 8 }} role="heading">
        {title}
      </SemiBoldP>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={closeModal}>
        <SemiBoldM2 color="secondaryBlue600">Done</SemiBoldM2>
      </TouchableOpacity>
    </Row>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  header: { padding: 16 },
});
