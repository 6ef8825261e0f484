import './leaflet.css';
import type * as Leaflet from 'leaflet';
import { createContext, useContext } from 'react';
import { drawGround } from './ground';
import type { MapBox, MapPadding, MapRegion } from './types';

export interface DrawnMap {
  leaflet: typeof Leaflet;
  map: Leaflet.Map;
}

const DrawnMapContext = createContext<DrawnMap | undefined>(undefined);
export const DrawnMapProvider = DrawnMapContext.Provider;

/** The map around a marker or a circle, once it is drawn. */
export const useDrawnMap = () => useContext(DrawnMapContext);

const tilesUrl = process.env.EXPO_PUBLIC_MAP_TILES_URL;

export const drawMap = (leaflet: DrawnMap['leaflet'], frame: HTMLElement): DrawnMap => {
  const map = leaflet.map(frame, {
    zoomControl: false,
    attributionControl: false,
    zoomSnap: 0,
    // A region without spans is a single point.
    maxZoom: 18,
    // Around a small map there is a page, which the wheel scrolls.
    scrollWheelZoom: frame.clientHeight > window.innerHeight / 2,
  });
  if (tilesUrl) {
    leaflet.control.attribution({ prefix: false }).addTo(map);
    leaflet.tileLayer(tilesUrl, { attribution: process.env.EXPO_PUBLIC_MAP_TILES_CREDIT }).addTo(map);
  } else {
    const Ground = leaflet.GridLayer.extend({ createTile: drawGround });
    new Ground().addTo(map);
  }
  return { leaflet, map };
};

export const boundsOf = (region: MapRegion): Leaflet.LatLngBoundsLiteral => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  ];
};

export const edgesOf = ({ top, left, right, bottom }: MapPadding): Leaflet.FitBoundsOptions => ({
  paddingTopLeft: [left, top],
  paddingBottomRight: [right, bottom],
});

/** What the map shows between its edges, as phones' maps tell it. */
export const boxOf = (map: Leaflet.Map, { top, left, right, bottom }: MapPadding): MapBox => {
  const { x, y } = map.getSize();
  const northEast = map.containerPointToLatLng([x - right, top]);
  const southWest = map.containerPointToLatLng([left, y - bottom]);
  return {
    northEast: { latitude: northEast.lat, longitude: northEast.lng },
    southWest: { latitude: southWest.lat, longitude: southWest.lng },
  };
};
