import type { FunctionComponent, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** What a map shows: a centre, and how many degrees around it. */
export interface MapRegion extends MapPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** The two corners of an area. */
export interface MapBox {
  northEast: MapPoint;
  southWest: MapPoint;
}

/** How many points at each edge lie under something else. */
export interface MapPadding {
  top: number;
  left: number;
  right: number;
  bottom: number;
}

export interface MapHandle {
  /** Nothing before the map is drawn. */
  getVisibleBox: () => Promise<MapBox | undefined>;
  /** Shows all of these points at once, without a move. */
  showPoints: (points: MapPoint[]) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The map begins here, and moves in 300 ms to where each new record says. */
  region: MapRegion;
  padding?: MapPadding;
  /** From then on the map can be moved. */
  onReady?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Markers and circles. */
  children?: ReactNode;
}

export interface MapMarkerProps {
  coordinate: MapPoint;
  /** The marker's look; the middle of its lower edge stands on the point. */
  children: ReactNode;
  /** What the marker stands for, for those who can't see it. */
  label?: string;
  onPress?: () => void;
  draggable?: boolean;
  /** Gets the point where the marker was dropped. */
  onDragEnd?: (point: MapPoint) => void;
  /** Whether the marker follows each change of its look, which takes much time. */
  tracksViewChanges?: boolean;
}

export interface MapCircleProps {
  center: MapPoint;
  /** In metres. */
  radius: number;
  strokeWidth: number;
  strokeColor: string;
  fillColor: string;
}

/** A map that also shows where the device is, once the person has allowed that. */
export interface Maps {
  MapView: FunctionComponent<MapViewProps>;
  MapMarker: FunctionComponent<MapMarkerProps>;
  MapCircle: FunctionComponent<MapCircleProps>;
}
