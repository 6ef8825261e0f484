/*
 * Gives the formatted distance from `point` to the coordinates, or null without a point; `point`
 * is compared by identity, so an inline object is measured on each render.
 */
import { useMemo } from 'react';
import { distanceBetween, distanceFormater } from '../rules/distance';

export const useGetDistanceBetweenPoints = (
  latitude: number,
  longitude: number,
  point?: { latitude: number; longitude: number },
) =>
  useMemo(
    () => (point ? distanceFormater(distanceBetween(point, { latitude, longitude })) : null),
    [latitude, longitude, point],
  );
