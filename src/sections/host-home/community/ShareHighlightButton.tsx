/*
 * Draws the share button of one highlight and leaves the download, the time limit and the failure
 * alert to `useShareHighlight`. While a share runs, the button is disabled and a spinner replaces
 * its icon.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';
import { useShareHighlight } from './useShareHighlight';

export const ShareHighlightButton = ({ id }: { id: string }) => {
  const { share, busy } = useShareHighlight(id);
  // The slop makes the 32-point height 52 points to the touch.
  return (
    <Row self="center" hitSlop={10} disabled={busy} onPress={share} style={styles.button}>
      {busy ? <Spinner size="small" /> : <Icons.ShareOutlineNewIcon />}
      <MediumS1>Share</MediumS1>
    </Row>
  );
};

const styles = StyleSheet.create({
  button: {
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
});
