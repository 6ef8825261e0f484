/*
 * Offers the sources of a picture as rows of a sheet. A press closes the sheet first and starts
 * the chosen action only after a delay, so the two don't overlap.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Divider } from '@/ui/layout/Divider';
import { afterDelay } from '@/ui/sheet/afterDelay';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { MediumP } from '@/ui/text/variants';

export interface ImageSourceActions {
  onTakePhotoPress: () => void;
  onOpenGalleryPress: () => void;
  /**
   * Its presence alone adds the "Files" row and turns the title from "Select image" into "Select
   * attachment".
   */
  onPickFilePress?: () => void;
}

/**
 * The actions are optional here, so the sheet can be rendered before it has been given any.
 */
type ImagePickerModalProps = Partial<ImageSourceActions> & SheetProps;

export const ImagePickerModal = ({
  present,
  onClose,
  onTakePhotoPress,
  onOpenGalleryPress,
  onPickFilePress,
}: ImagePickerModalProps) => {
  const row = (text: string, action?: () => void) => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => {
        onClose();
        // A row without an action only closes the sheet.
        if (action) afterDelay(600, action);
      }}
      style={styles.row}
    >
      <MediumP>{text}</MediumP>
    </TouchableOpacity>
  );

  return (
    <CommonModal
      present={present}
      onClose={onClose}
      title={onPickFilePress ? 'Select attachment' : 'Select image'}
    >
      <ModalBody>
        {row('Take a photo', onTakePhotoPress)}
        <Divider />
        {row('Gallery', onOpenGalleryPress)}
        {onPickFilePress && (
          <>
            <Divider />
            {row('Files', onPickFilePress)}
          </>
        )}
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  row: { paddingVertical: 12 },
});
