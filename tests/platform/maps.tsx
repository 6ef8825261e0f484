import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { MapHandle, Maps } from '@/platform/maps/types';

/** Views that keep their properties for a test to read and to call. */
const stand = (testID: string) => (props: object) => <View testID={testID} {...props} />;

/** Shows half a degree around Seattle, wherever it is moved. */
export const shownMap: MapHandle = {
  getVisibleBox: async () => ({
    northEast: { latitude: 47.75, longitude: -122 },
    southWest: { latitude: 47.25, longitude: -122.5 },
  }),
  showPoints: jest.fn(),
};

export const MapView: Maps['MapView'] = ({ ref, onReady, ...rest }) => {
  const reportReady = useEffectEvent(() => onReady?.());
  useImperativeHandle(ref, () => shownMap);
  useEffect(() => reportReady(), []);
  return <View testID="map" {...rest} />;
};
export const MapMarker: Maps['MapMarker'] = stand('marker');
export const MapCircle: Maps['MapCircle'] = stand('circle');
