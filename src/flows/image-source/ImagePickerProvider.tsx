import { createSheetProvider, type RecordSheetProps, useLastRecord } from '@/ui/sheet/createSheetProvider';
import { ImagePickerModal, type ImageSourceActions } from './ImagePickerModal';

const ImageSourceSheet = ({ record, onClose }: RecordSheetProps<ImageSourceActions>) => (
  <ImagePickerModal {...useLastRecord(record)} present={!!record} onClose={onClose} />
);

/**
 * Owns the sheet in which the user chooses where a picture or a file comes from. The hook's function opens it; the
 * actions that it is given do the picking.
 */
export const [ImagePickerProvider, useImagePickerModal] = createSheetProvider(ImageSourceSheet);
