/*
 * Draws a place on a small map, either as a pin or as a circle of 300 around it, with a button
 * that moves the view to the device. `MapWithMarker` decides whether there is a place at all and
 * fills in a missing coordinate, so `PlaceMap` can count on two numbers. The view follows the
 * place, except during an excursion to the device, which lasts until the coordinates change.
 */
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MapCircle, MapMarker, MapView } from '@/platform/maps';
import type { MapPoint, MapRegion } from '@/platform/maps/types';
import { PositionButton } from './PositionButton';

interface PlaceMapProps extends MapPoint {
  height: number;
  /** A pin on the point itself, in place of a circle around it. */
  isRealPosition?: boolean;
  draggable?: boolean;
  /** Gets where the pin was dropped, or where the device is. */
  onDraggEnd?: (position: MapPoint) => void;
}

/**
 * Coordinates may be absent here, as for an address not looked up yet.
 */
interface MapWithMarkerProps extends Omit<PlaceMapProps, keyof MapPoint> {
  latitude?: number | null;
  longitude?: number | null;
  style?: StyleProp<ViewStyle>;
}

const around = ({ latitude, longitude }: MapPoint): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
});

const PlaceMap = ({ latitude, longitude, height, isRealPosition, draggable, onDraggEnd }: PlaceMapProps) => {
  // Must stay the same object while the coordinates do: the excursion is tied to it by identity,
  // and a fresh object on each render would end it at once.
  const place = useMemo(() => around({ latitude, longitude }), [latitude, longitude]);
  /** Where the map went from the place, until that is another one. */
  const [excursion, setExcursion] = useState<{ from: MapRegion; to: MapRegion }>();

  const showDevice = (position: MapPoint) => {
    // The caller hears of the position before the map moves. Should it pass the position back as
    // the new place, the excursion lapses and the map shows that place anyway.
    onDraggEnd?.(position);
    if (position.latitude && position.longitude) setExcursion({ from: place, to: around(position) });
  };

  return (
    <>
      <MapView region={excursion?.from === place ? excursion.to : place} style={{ height }}>
        {isRealPosition ? (
          <MapMarker
            coordinate={place}
            draggable={draggable}
            onDragEnd={onDraggEnd}
            tracksViewChanges={false}
          >
            <Icons.IosCirclePinIcon />
          </MapMarker>
        ) : (
          <MapCircle
            center={place}
            radius={300}
            strokeWidth={2}
            strokeColor={Palette.alertSuccess500}
            fillColor="rgba(80,184,32,0.3)"
          />
        )}
      </MapView>
      <PositionButton onPosition={showDevice} style={styles.button} />
    </>
  );
};

/** A small map of one place; none without coordinates. */
export const MapWithMarker = ({ latitude, longitude, style, ...rest }: MapWithMarkerProps) =>
  latitude || longitude ? (
    <View style={style}>
      <PlaceMap {...rest} latitude={latitude ?? 0} longitude={longitude ?? 0} />
    </View>
  ) : null;

/**
 * Lies over the upper right corner, measured from the view that `MapWithMarker` puts around the
 * map.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 8, right: 8 },
});
