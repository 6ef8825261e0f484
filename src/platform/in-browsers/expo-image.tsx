import type { ImageProps } from 'expo-image';
import type { ReactElement, SyntheticEvent } from 'react';
import {
  Image as BundledImage,
  type ImageSourcePropType,
  // @ts-expect-error: a browser's own, for an element of the page with styles of React Native.
  unstable_createElement,
} from 'react-native';

const draw: (tag: string, props: object) => ReactElement = unstable_createElement;

const FILLING = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' } as const;
const FRAME = { position: 'relative', flexShrink: 0, minWidth: 0, minHeight: 0, overflow: 'hidden' };

// Else a picture that comes with the app is as large as its file.
const OF_ITS_FRAME = { width: 'auto', height: 'auto' } as const;

/** A picture from the web, or one that comes with the app. */
export const Image = ({
  source,
  contentFit = 'cover',
  accessibilityLabel,
  onLoad,
  onLoadEnd,
  style,
}: ImageProps) => {
  if (typeof source !== 'string')
    return (
      <BundledImage
        source={source as ImageSourcePropType}
        accessibilityLabel={accessibilityLabel}
        onLoadEnd={onLoadEnd}
        style={[OF_ITS_FRAME, style]}
      />
    );

  const tellSize = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    const { naturalWidth: width, naturalHeight: height } = currentTarget;
    onLoad?.({ cacheType: 'none', source: { url: source, width, height, mediaType: null } });
    onLoadEnd?.();
  };
  // Else the browser draws a torn picture there.
  const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    currentTarget.hidden = true;
    onLoadEnd?.();
  };
  return draw('div', {
    style: [FRAME, style],
    children: (
      <img
        key={source}
        src={source}
        alt={accessibilityLabel ?? ''}
        draggable={false}
        onLoad={tellSize}
        onError={hide}
        style={{ ...FILLING, objectFit: contentFit }}
      />
    ),
  });
};
