/*
 * Draws the picked files of a support request and the controls to add or remove them. It keeps no
 * state: the list, the upload flag and the refusal come from `useAttachments` through `files`, and
 * presses go back there. What is offered depends on the number of files. With none there is a
 * large upload area with the format hint, with one or two a smaller button below the rows, and
 * with three a notice in place of any button.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { AddFilesArea } from '@/ui/buttons/AddFilesArea';
import { IconButton } from '@/ui/buttons/IconButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { ErrorText } from '@/ui/fields/ErrorText';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { RegularP, RegularS1 } from '@/ui/text/variants';
import type { useAttachments } from './useAttachments';

/**
 * The notice below spells out "3" in its text, so both must change together.
 */
const MOST_FILES = 3;

/** The files that go along with a request. */
export const AttachmentsField = ({ files }: { files: ReturnType<typeof useAttachments> }) => {
  // Rows are keyed by name and removal is labelled by it, so names must be unique in the list;
  // `attachmentOf` numbers repeated ones, as in `report-2.pdf`.
  const { attachments, uploading, add, remove } = files;
  return (
    <Labeled label="Attachment">
      {!attachments.length && (
        <>
          <AddFilesArea
            title="Upload file"
            icon={<Icons.UploadIcon />}
            loading={uploading}
            onPress={add}
            style={styles.box}
          />
          <RegularS1 color="mediumGray" margin={{ top: 8 }}>
            {'File format: jpg, png, and pdf\nMaximum file size is 5MB'}
          </RegularS1>
        </>
      )}
      {attachments.map((attachment) => (
        <Row key={attachment.name} self="stretch" style={styles.file}>
          <RegularP flex={1} numberOfLines={1} ellipsizeMode="middle">
            {attachment.name}
          </RegularP>
          <IconButton
            aria-label={`Remove ${attachment.name}`}
            onPress={() => remove(attachment)}
            style={styles.remove}
          >
            <Icons.CloseOutlineIcon size={12} />
          </IconButton>
        </Row>
      ))}
      {attachments.length >= MOST_FILES && (
        <RegularP color="mediumGray">You can upload a maximum of 3 files.</RegularP>
      )}
      {attachments.length > 0 && attachments.length < MOST_FILES && (
        <SecondaryButton title="Add more files" loading={uploading} onPress={add} style={styles.more} />
      )}
      <ErrorText show={files.isRefused} text="File size must be under 5MB" />
    </Labeled>
  );
};

/**
 * The remove button is a circle: its radius of 12 is half its side of 24.
 */
const styles = StyleSheet.create({
  box: { minHeight: 96, borderWidth: 1, borderStyle: 'dashed', borderColor: Palette.lightGray },
  file: { gap: 12, minHeight: 44 },
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Palette.fogGray,
  },
  more: { alignSelf: 'flex-start', marginTop: 8 },
});
