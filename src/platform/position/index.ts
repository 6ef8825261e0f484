/*
 * Takes the last known position if it is recent enough, and otherwise measures a new one.
 */
import { getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import type { ReadPosition } from './types';

const findPosition = async (maxAge: number) =>
  (await getLastKnownPositionAsync({ maxAge })) ?? getCurrentPositionAsync();

export const readPosition: ReadPosition = ({ timeout, maxAge }) =>
  new Promise((resolve, reject) => {
    // Passing the limit doesn't stop the search; a position found later is ignored, because the
    // promise is already settled.
    const timer = setTimeout(() => reject(new Error('Finding the position took too long')), timeout);
    findPosition(maxAge)
      .then(({ coords }) => resolve(coords), reject)
      .finally(() => clearTimeout(timer));
  });
