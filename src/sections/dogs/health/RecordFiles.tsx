import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { CloseRoundButton } from '@/ui/buttons/CloseRoundButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';
import { createFileName } from './records';

export interface RecordFile {
  id: string;
  uploadedFile?: string | null;
}

export interface RecordFilesProps {
  files?: readonly RecordFile[] | null;
  /** One is uploading. */
  loading: boolean;
  addFiles: () => void;
  openFile: (file: RecordFile) => void;
  deleteFile: (file: RecordFile) => void;
}

/** The dog's vaccination papers, or the place to add the first one. */
export const RecordFiles = ({ files, loading, addFiles, openFile, deleteFile }: RecordFilesProps) => {
  if (!files?.length) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Add files"
        aria-busy={loading}
        disabled={loading}
        onPress={addFiles}
        style={styles.empty}
      >
        {loading ? (
          <Spinner />
        ) : (
          <>
            <Icons.AddCircleIcon size={32} color={Palette.deepGray} />
            <MediumP>Add files</MediumP>
          </>
        )}
      </TouchableOpacity>
    );
  }
  return (
    <View style={styles.list}>
      {files.map((file) => {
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
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 144,
    borderRadius: 8,
    backgroundColor: Palette.showWhite,
  },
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
