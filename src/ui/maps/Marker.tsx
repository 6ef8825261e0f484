import { useEffect, useState } from 'react';
import { MapMarker } from '@/platform/maps';
import type { MapMarkerProps } from '@/platform/maps/types';

interface MarkerProps extends MapMarkerProps {
  /** The marker is drawn again when one of these changes. */
  tracksViewChangesDeps?: readonly unknown[];
}

const NEVER: readonly unknown[] = [];

/** A map marker that is drawn again after a change of its look, and not on every frame. */
export const Marker = ({ tracksViewChangesDeps: values = NEVER, ...rest }: MarkerProps) => {
  const [drawnValues, setDrawnValues] = useState<readonly unknown[]>();
  const isDrawn = drawnValues?.every((value, index) => Object.is(value, values[index])) ?? false;

  useEffect(() => {
    if (isDrawn) return;
    const timer = setTimeout(() => setDrawnValues(values), 1);
    return () => clearTimeout(timer);
  }, [isDrawn, values]);

  return <MapMarker {...rest} tracksViewChanges={!isDrawn} />;
};
