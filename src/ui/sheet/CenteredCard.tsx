import { StyleSheet } from 'react-native';
import { CommonModal, type CommonModalProps, ModalBody } from './CommonModal';
import { ModalHeaderStyle } from './ModalHeaderStyle';

/** A sheet in the shape of a card in the middle of the screen, without a header unless it is given one. */
export const CenteredCard = ({
  headerType = ModalHeaderStyle.Empty,
  modalStyle,
  bodyStyle,
  containerStyle,
  children,
  ...sheet
}: CommonModalProps) => {
  const isSimple = headerType === ModalHeaderStyle.Simple;
  return (
    <CommonModal
      {...sheet}
      headerType={headerType}
      modalStyle={[styles.middle, modalStyle]}
      // The simple header keeps no distance of its own.
      bodyStyle={[styles.card, isSimple && styles.padded, bodyStyle]}
      containerStyle={[isSimple && styles.belowSimple, containerStyle]}
    >
      <ModalBody>{children}</ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  card: { marginHorizontal: 16, borderRadius: 8 },
  padded: { padding: 16 },
  belowSimple: { padding: 0, paddingTop: 16 },
});
