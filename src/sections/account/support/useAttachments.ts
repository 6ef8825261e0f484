/*
 * Keeps the files a person adds to a support request and uploads each one on being chosen. Photos,
 * gallery images and documents all end in `upload`, which checks the size, gets a signed address,
 * sends the file and only then lists it. All of them go through the same `run`, whose `busy` flag
 * is handed out as `uploading`.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Parent, UploadKind } from '@/data/schema/enumerations';
import { useImagePickerModal } from '@/flows/image-source/ImagePickerProvider';
import { getSignAwsUrl } from '@/flows/upload/getSignAwsUrl';
import { showImagePicker, takePhoto } from '@/flows/upload/showImagePicker';
import { uploadFileAws } from '@/flows/upload/uploadFile';
import { showAlert } from '@/platform/alert';
import { pickDocument } from '@/platform/document-picker';
import { type Attachment, attachmentOf, isTooLarge, type PickedFile } from './attachments';

const TYPES = ['application/pdf', 'image/*'];

const showFailure = () => showAlert('Error', 'Something went wrong during the process. Please try again.');

/** The files of a support request. Each is uploaded as soon as it is chosen. */
export const useAttachments = () => {
  const openImagePicker = useImagePickerModal();
  const { busy, run } = useOneAtATime(showFailure);
  const [attachments, setAttachments] = useState<readonly Attachment[]>([]);
  const [isRefused, setIsRefused] = useState(false);

  const upload = async (file: PickedFile) => {
    const isRefusedNow = isTooLarge(file);
    // Set on each file that gets here, so one that fits takes back the refusal of the one before.
    setIsRefused(isRefusedNow);
    if (isRefusedNow) return;
    const attachment = attachmentOf(file, attachments);
    const url = await getSignAwsUrl(attachment, null, Parent.CareRequest, UploadKind.File);
    await uploadFileAws(attachment, url);
    // Reached only when both awaits succeed, so a failed upload leaves no entry. The updater works
    // on the list as it is now, which keeps a removal made during the upload.
    setAttachments((current) => [...current, attachment]);
  };
  const addPhoto = (photo: PickedFile) => void run(() => upload(photo));
  const pickFile = () =>
    void run(async () => {
      const file = await pickDocument(TYPES);
      // The picker may give no file; then nothing is uploaded and the list stays as it is.
      if (file) await upload(file);
    });

  return {
    attachments,
    /** The last file was too large. */
    isRefused,
    uploading: busy,
    add: () =>
      openImagePicker({
        onTakePhotoPress: () => void takePhoto(addPhoto),
        onOpenGalleryPress: () => showImagePicker('launchImageLibrary', addPhoto, 100),
        onPickFilePress: pickFile,
      }),
    // Drops each entry with this `uri` from the list and does nothing else with the file.
    remove: ({ uri }: Attachment) =>
      setAttachments((current) => current.filter((attachment) => attachment.uri !== uri)),
    clear: () => setAttachments([]),
  };
};
