/*
 * Shows the native map of the device with its markers and circles. The region is controlled from
 * outside: the first one places the map, and later ones move it with an animation. Callers reach
 * the map itself through the two calls of the ref.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import NativeMap, { Circle, Marker } from 'react-native-maps';
import type { Maps } from './types';

const MOVE_TIME = 300;

export const MapView: Maps['MapView'] = ({ ref, region, padding, onReady, ...rest }) => {
  const map = useRef<NativeMap>(null);
  // Starts as the first region, so the effect does nothing on mount, where `initialRegion` has
  // placed the map. Regions are compared by identity: a new object with equal numbers starts the
  // animation again.
  const shown = useRef(region);

  useEffect(() => {
    if (shown.current === region) return;
    shown.current = region;
    map.current?.animateToRegion(region, MOVE_TIME);
  }, [region]);

  useImperativeHandle(ref, () => ({
    getVisibleBox: async () => map.current?.getMapBoundaries(),
    showPoints: (points) => map.current?.fitToCoordinates(points, { edgePadding: padding, animated: false }),
  }));

  return (
    <NativeMap
      {...rest}
      ref={map}
      initialRegion={region}
      mapPadding={padding}
      onMapReady={onReady}
      showsUserLocation
      showsMyLocationButton={false}
      toolbarEnabled={false}
    />
  );
};

export const MapMarker: Maps['MapMarker'] = ({ children, label, onDragEnd, ...rest }) => {
  // Known after the first layout. A marker 40 high is then moved up by 20, which puts its lower
  // edge on the point.
  const [height, setHeight] = useState(0);
  return (
    <Marker
      {...rest}
      accessibilityLabel={label}
      // Apple's maps put the middle of a marker on the point, Google's its lower edge.
      centerOffset={{ x: 0, y: -height / 2 }}
      onDragEnd={({ nativeEvent }) => onDragEnd?.(nativeEvent.coordinate)}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Marker>
  );
};

export const MapCircle: Maps['MapCircle'] = (props) => <Circle {...props} zIndex={1} />;
