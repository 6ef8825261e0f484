/*
 * Lists the files it is given, or shows a large adding area when there are none. It keeps no
 * state: adding, opening and deleting are callbacks, and the list changes when the parent passes
 * new files.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { AddFilesArea } from '@/ui/buttons/AddFilesArea';
import { CloseRoundButton } from '@/ui/buttons/CloseRoundButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';
import { createFileName } from './records';

export interface RecordFile {
  /**
   * Serves as the list key and is what the editor passes on to remove the file.
   */
  id: string;
  /**
   * The file's address. It may be absent, in which case the row is still drawn and can be removed,
   * but pressing it leads to the editor's alert.
   */
  uploadedFile?: string | null;
}

export interface RecordFilesProps {
  files?: readonly RecordFile[] | null;
  /** One is uploading. */
  loading: boolean;
  /**
   * Takes no arguments; choosing the file is left to the callback.
   */
  addFiles: () => void;
  openFile: (file: RecordFile) => void;
  deleteFile: (file: RecordFile) => void;
}

/** The dog's vaccination papers, or the place to add the first one. */
export const RecordFiles = ({ files, loading, addFiles, openFile, deleteFile }: RecordFilesProps) => {
  // Null, undefined and an empty list are treated alike.
  if (!files?.length) {
    return (
      <AddFilesArea
        title="Add files"
        icon={<Icons.AddCircleIcon size={32} color={Palette.deepGray} />}
        loading={loading}
        onPress={addFiles}
        style={styles.empty}
      />
    );
  }
  return (
    <View style={styles.list}>
      {files.map((file) => {
        // The name is the raw end of the address, so .../records/rabies%20card.pdf is listed as
        // rabies%20card.pdf, and the same text goes into the label of the remove button.
        const name = createFileName(file.uploadedFile ?? '');
        return (
          <Row key={file.id} self="stretch" style={styles.file}>
            <Row flex={1} self="stretch" onPress={() => openFile(file)}>
              <RegularP numberOfLines={2} style={styles.name}>
                {name}
              </RegularP>
            </Row>
            <CloseRoundButton aria-label={`Remove ${name}`} onPress={() => deleteFile(file)} />
          </Row>
        );
      })}
      <SecondaryButton title="Add more files" loading={loading} onPress={addFiles} style={styles.more} />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { height: 144, backgroundColor: Palette.showWhite },
  list: { gap: 8 },
  file: {
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Palette.showWhite,
  },
  name: { flexShrink: 1, paddingVertical: 12 },
  more: { alignSelf: 'flex-start', marginTop: 8 },
});
