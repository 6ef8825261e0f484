/*
 * Opens a full-screen web view while the parent supplies an address. Closing is up to the parent,
 * which clears the address in onClose.
 */
import { Modal, StyleSheet, View } from 'react-native';
import { CloseHeaderTitle } from '@/flows/web-views/CloseHeaderTitle';
import { USER_AGENT } from '@/flows/web-views/userAgent';
import { Palette } from '@/palette';
import { WebView } from '@/platform/web-view';
import { useBack } from '@/ui/sheet/layer/useBack';
import { useOnScreen } from '@/ui/sheet/layer/useOnScreen';
import { createFileName } from './records';

interface RecordViewerProps {
  url: string | undefined;
  onClose: () => void;
}

/**
 * Messages posted by the shown page are dropped.
 */
const ignore = () => undefined;

/** Shows one of a dog's papers over the whole screen. */
export const RecordViewer = ({ url, onClose }: RecordViewerProps) => {
  const onScreen = useOnScreen(!!url);
  // Both hooks stand before the early return, because React needs them called in the same order at
  // every render. The back action is active just while the viewer is drawn.
  useBack(!!url && onScreen, onClose);
  if (!url || !onScreen) return null;
  return (
    <Modal aria-label={createFileName(url)} onRequestClose={onClose}>
      <View style={styles.page}>
        <CloseHeaderTitle title={createFileName(url)} onClosePress={onClose} />
        <WebView source={{ uri: url }} userAgent={USER_AGENT} onMessage={ignore} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
});
