/*
 * Shows a question with a button that sends the host a request for more photos, and swaps the
 * button for a confirmation once the request has succeeded. The tile itself can be pressed too
 * when it is given `onPress`; its content is the same either way.
 */
import { useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useRequestMorePhotos } from '@/data/operations/spots/photoRequests';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { Row } from '../layout/Row';
import { SemiBoldP } from '../text/variants';

interface PhotoTileProps {
  height?: DimensionValue;
  width?: DimensionValue;
  spot: { id: string };
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands beside or in place of a spot's photos and asks its host for more. */
export const PhotoTile = ({ height = 280, width = '100%', spot, onPress, style }: PhotoTileProps) => {
  // Set only when the request resolves. It lives in this instance, so a tile that is mounted anew
  // offers its button again.
  const [sent, setSent] = useState(false);
  const { requestMorePhotos, loading } = useRequestMorePhotos();

  // Both outcomes are handled in one `then`. The second handler swallows the rejection, which
  // would otherwise go unhandled, and `sent` stays false.
  const request = () => {
    // After a failure the button stays for another try.
    requestMorePhotos({ variables: { id: spot.id } }).then(
      () => setSent(true),
      () => undefined,
    );
  };

  // The caller's style comes last and so wins over `height` and `width`.
  const box = [styles.tile, { height, width }, style];
  const content = (
    <>
      <SemiBoldP align="center" style={styles.question}>
        Want to see more details? Let the host know!
      </SemiBoldP>
      {sent ? (
        <Row self="center" margin={{ top: 12 }}>
          <Icons.CheckmarkOutlineIcon color={Palette.alertSuccess500} />
          <SemiBoldP color="alertSuccess500" margin={{ left: 12 }}>
            Request sent!
          </SemiBoldP>
        </Row>
      ) : (
        <SecondaryButton
          size="large"
          title="Request more photos"
          loading={loading}
          onPress={request}
          style={styles.button}
        />
      )}
    </>
  );
  // Without `onPress` only the inner button reacts to a press.
  if (!onPress) return <View style={box}>{content}</View>;
  return (
    // Not a button: it holds one, which screen readers of phones don’t find inside an accessible element.
    <TouchableOpacity accessible={false} accessibilityRole="link" onPress={onPress} style={box}>
      {content}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingTop: 40, backgroundColor: Palette.alertSuccess100 },
  question: { width: '60%', marginBottom: 24 },
  button: { backgroundColor: Palette.white },
});
