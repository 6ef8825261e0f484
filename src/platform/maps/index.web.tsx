/*
 * Draws the map of a page with Leaflet, which lives outside React. `MapView` waits until its frame
 * has a size, loads the library, draws the map and passes it down through a context. Markers,
 * circles and the own position render nothing in place: their effects add them to that map once it
 * is there, and take them off again.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import {
  boundsOf,
  boxOf,
  type DrawnMap,
  DrawnMapProvider,
  drawMap,
  edgesOf,
  useDrawnMap,
} from './leafletMap';
import { OwnPosition } from './OwnPosition';
import type { Maps } from './types';

/**
 * One constant object, since the effect that places the map depends on the padding's identity: a
 * new default on each render would move the map back to its region every time.
 */
const NO_PADDING = { top: 0, left: 0, right: 0, bottom: 0 };

export const MapView: Maps['MapView'] = ({ ref, region, padding = NO_PADDING, onReady, style, children }) => {
  const frame = useRef<View>(null);
  const [isVisible, setIsVisible] = useState(false);
  const [drawn, setDrawn] = useState<DrawnMap>();
  // Holds the map that was placed last, not just a flag, so that a newly drawn one is placed
  // afresh.
  const placed = useRef<DrawnMap>(undefined);
  const reportReady = useEffectEvent(() => onReady?.());

  // Made anew on each render, so both calls see the current map and padding. Before the map is
  // drawn, the box is undefined and `showPoints` does nothing.
  useImperativeHandle(ref, () => ({
    getVisibleBox: async () => drawn && boxOf(drawn.map, padding),
    showPoints: (points) => {
      const corners = points.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);
      drawn?.map.fitBounds(corners, { ...edgesOf(padding), animate: false });
    },
  }));

  // Covered by another screen, a map has no size. Once drawn it goes on with its last one; drawn without any, it
  // can't tell what it shows, and fails.
  const canDraw = isVisible || !!drawn;
  useEffect(() => {
    if (!canDraw) return;
    let gone = false;
    let own: DrawnMap | undefined;
    const draw = async () => {
      // The library comes with the first map.
      const leaflet = await import('leaflet');
      const element = frame.current as unknown as HTMLElement;
      // While the library loaded, the view may have gone or lost its size. In the second case
      // `canDraw` turns false, and the effect runs again when the size is back.
      if (gone || !element.clientWidth) return;
      own = drawMap(leaflet, element);
      setDrawn(own);
    };
    draw().catch(console.error);
    return () => {
      gone = true;
      // What the wheel has begun goes on for a moment, and needs the map.
      setTimeout(() => own?.map.remove(), 1000);
    };
  }, [canDraw]);

  // A new map jumps to its region without animation, and only then is it reported as ready, so
  // that `onReady` can already ask for the visible box. Later changes of region or padding fly
  // there.
  useEffect(() => {
    if (!drawn) return;
    const isPlaced = placed.current === drawn;
    drawn.map.flyToBounds(boundsOf(region), { ...edgesOf(padding), animate: isPlaced, duration: 0.3 });
    placed.current = drawn;
    if (!isPlaced) reportReady();
  }, [drawn, region, padding]);

  const fit = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    const hasSize = !!width && !!height;
    setIsVisible(hasSize);
    // Leaflet remembers the size of its container and must be told of a new one. A size of zero is
    // kept from it, so a covered map goes on with the last.
    if (hasSize) drawn?.map.invalidateSize();
  };

  return (
    <View style={style} onLayout={fit}>
      <View ref={frame} role="region" aria-label="Map" style={styles.frame} />
      <DrawnMapProvider value={drawn}>
        <OwnPosition />
        {children}
      </DrawnMapProvider>
    </View>
  );
};

const createLook = (element: 'div' | 'button', label?: string) => {
  const look = document.createElement(element);
  look.ariaLabel = label ?? null;
  look.className = 'leaflet-marker-look';
  return look;
};

export const MapMarker: Maps['MapMarker'] = ({
  coordinate,
  children,
  label,
  onPress,
  draggable,
  onDragEnd,
}) => {
  const drawn = useDrawnMap();
  const isButton = !!onPress;
  // One element for the marker's whole life: Leaflet places it and React fills it through the
  // portal below, so new children need no new marker.
  const [look] = useState(() => createLook(isButton ? 'button' : 'div', label));
  const { latitude, longitude } = coordinate;
  // As effect events, the handlers may change with each render without the marker being made
  // again.
  const press = useEffectEvent(() => onPress?.());
  const drop = useEffectEvent((lat: number, lng: number) => onDragEnd?.({ latitude: lat, longitude: lng }));

  useEffect(() => {
    if (!drawn) return;
    const { leaflet, map } = drawn;
    const marker = leaflet.marker([latitude, longitude], {
      icon: leaflet.divIcon({ html: look, className: '', iconSize: [0, 0] }),
      draggable,
      interactive: draggable || isButton,
      keyboard: false,
    });
    // Comes for the keyboard too, and not at the end of a drag of the map.
    marker.on('click', () => press());
    // Leaflet has moved the marker by itself, so the new place is read from it and handed to the
    // owner.
    marker.on('dragend', () => {
      const { lat, lng } = marker.getLatLng();
      drop(lat, lng);
    });
    marker.addTo(map);
    return () => void marker.remove();
  }, [drawn, look, latitude, longitude, draggable, isButton]);

  return createPortal(children, look);
};

export const MapCircle: Maps['MapCircle'] = ({ center, radius, strokeWidth, strokeColor, fillColor }) => {
  const drawn = useDrawnMap();
  // The effect depends on the two numbers, so a new `center` object with the same values doesn't
  // redraw the circle.
  const { latitude, longitude } = center;

  useEffect(() => {
    if (!drawn) return;
    const circle = drawn.leaflet.circle([latitude, longitude], {
      radius,
      weight: strokeWidth,
      color: strokeColor,
      fillColor,
      fillOpacity: 1,
      interactive: false,
    });
    circle.addTo(drawn.map);
    return () => void circle.remove();
  }, [drawn, latitude, longitude, radius, strokeWidth, strokeColor, fillColor]);

  return null;
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
