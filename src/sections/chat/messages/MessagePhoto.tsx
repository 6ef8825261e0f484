/*
 * Shows the photo of a message in a frame that stands or lies as the photo does. The photo's own
 * size is known only after loading; `onLoad` then puts it into the shared map and the state, which
 * redraws the frame.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Palette } from '@/palette';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { photoSize, UNKNOWN_SIZE } from './messageLook';

export interface ViewedPhoto {
  url: string;
  width: number;
  height: number;
}

/** The own sizes of photos that were shown before: a list draws them anew as it scrolls, and must not jump. */
const knownSizes = new Map<string, { width: number; height: number }>();

interface MessagePhotoProps {
  url: string;
  onPress: (photo: ViewedPhoto) => void;
}

export const MessagePhoto = ({ url, onPress }: MessagePhotoProps) => {
  // Read at mounting only. An address not loaded before gives undefined, and the frame starts at
  // 303 by 186; a photo of 600 by 900 then turns it to 186 by 303.
  const [size, setSize] = useState(knownSizes.get(url));
  const { width, height } = size ? photoSize(size) : UNKNOWN_SIZE;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Photo"
      onPress={() => onPress({ url, ...(size ?? UNKNOWN_SIZE) })}
      style={[styles.frame, { width, height }]}
    >
      <LoadableImage
        url={url}
        onLoad={({ source }) => {
          const own = { width: source.width, height: source.height };
          knownSizes.set(url, own);
          setSize(own);
        }}
        style={styles.photo}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  frame: {
    maxWidth: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Palette.fogGray,
  },
  photo: { width: '100%', height: '100%' },
});
