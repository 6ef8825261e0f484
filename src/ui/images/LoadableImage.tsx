import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type ImageRequireSource, type StyleProp, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Spinner } from '../feedback/Spinner';

interface LoadableImageProps {
  /** The address of a picture, or one that comes with the app. */
  url: string | ImageRequireSource;
  style?: StyleProp<ImageStyle>;
  /** Darkens the top, for what lies over it. */
  showGradientHeader?: boolean;
  showGradientBottom?: boolean;
  /** Tells the picture's own size. */
  onLoad?: ImageProps['onLoad'];
}

/** A picture under a spinner until it has loaded, or failed to. Both fill the parent, which has its size. */
export const LoadableImage = ({
  url,
  style,
  showGradientHeader,
  showGradientBottom,
  onLoad,
}: LoadableImageProps) => {
  const [endedUrl, setEndedUrl] = useState<LoadableImageProps['url']>();
  const loading = endedUrl !== url;

  return (
    <>
      <Image
        accessibilityLabel=""
        source={url}
        contentFit="cover"
        onLoad={onLoad}
        onLoadEnd={() => setEndedUrl(url)}
        style={[style, loading && styles.hidden]}
      />
      {loading && (
        <View style={styles.waiting}>
          <Spinner size="small" />
        </View>
      )}
      {!loading && showGradientHeader && <LinearGradient colors={HEADER_SHADE} style={styles.header} />}
      {!loading && showGradientBottom && <LinearGradient colors={BOTTOM_SHADE} style={styles.bottom} />}
    </>
  );
};

const HEADER_SHADE = ['rgba(0,0,0,0.5)', 'transparent'] as const;
const BOTTOM_SHADE = ['transparent', 'transparent', 'rgba(0,0,0,0.6)'] as const;

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.showWhite,
  },
  header: {
    position: 'absolute',
    top: -1,
    zIndex: 1,
    width: '100%',
    height: 88,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    pointerEvents: 'none',
  },
  bottom: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    pointerEvents: 'none',
  },
});
