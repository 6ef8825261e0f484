/*
 * Draws one photo in a box that fills the area at first and shrinks to the fitted size once the
 * image has told its own. A spinner covers the wait, and the caller hears when it ends.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/feedback/Spinner';
import { getImageSize, type Size } from './photoSizes';

interface ViewerPhotoProps {
  url: string;
  area: Size;
  /** The photo is drawn, or can't be. */
  onLoadEnd: () => void;
}

/** A whole photo, as large as the viewer can show it. */
export const ViewerPhoto = ({ url, area, onLoadEnd }: ViewerPhotoProps) => {
  // Stays undefined if loading fails, so the box keeps the whole area. A photo of 780 by 400 in an
  // area of 390 by 700 gets a box of 390 by 200.
  const [size, setSize] = useState<Size>();
  const [loading, setLoading] = useState(true);
  return (
    <View style={[styles.box, size ? getImageSize(size, area) : area]}>
      <Image
        accessibilityLabel=""
        source={url}
        contentFit="contain"
        onLoad={({ source }) => setSize(source)}
        onLoadEnd={() => {
          setLoading(false);
          onLoadEnd();
        }}
        style={StyleSheet.absoluteFill}
      />
      <Spinner size="small" show={loading} />
    </View>
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
