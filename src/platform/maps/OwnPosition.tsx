import { useEffect, useState } from 'react';
import { useDrawnMap } from './leafletMap';

/** Where the device is, once the person has allowed that; a map alone never asks. */
const useOwnPosition = () => {
  const [coordinates, setCoordinates] = useState<GeolocationCoordinates>();

  useEffect(() => {
    const left = new AbortController();
    const { signal } = left;
    const follow = async () => {
      const permission = await navigator.permissions.query({ name: 'geolocation' });
      const read = () => {
        if (signal.aborted || permission.state !== 'granted') return;
        // Once: while a page watches the position, other readers wait until the device moves.
        navigator.geolocation.getCurrentPosition(({ coords }) => setCoordinates(coords));
      };
      read();
      permission.addEventListener('change', read, { signal });
    };
    follow().catch(() => undefined);
    return () => left.abort();
  }, []);

  return coordinates;
};

/** The dot that phones' maps draw by themselves. */
export const OwnPosition = () => {
  const drawn = useDrawnMap();
  const coordinates = useOwnPosition();

  useEffect(() => {
    if (!drawn || !coordinates) return;
    const dot = drawn.leaflet.circleMarker([coordinates.latitude, coordinates.longitude], {
      radius: 8,
      weight: 3,
      color: 'white',
      fillColor: '#1a73e8',
      fillOpacity: 1,
    });
    dot.addTo(drawn.map);
    return () => void dot.remove();
  }, [drawn, coordinates]);

  return null;
};
