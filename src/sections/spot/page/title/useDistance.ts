import { useEffect, useState } from 'react';
import { getCurrentUserPosition } from '@/data/device/position';
import { distanceFormater } from '@/data/rules/distance';

/** The distance to a spot as it is shown; none to people who don't tell where they are. */
export const useDistance = (miles?: number | null) => {
  const [knowsPosition, setKnowsPosition] = useState(false);
  useEffect(() => {
    getCurrentUserPosition().then(
      () => setKnowsPosition(true),
      () => undefined,
    );
  }, []);
  return knowsPosition ? distanceFormater(miles) : null;
};
