/*
 * Turns the browser's callback-style geolocation into a promise, copying the six coordinates out
 * of the browser's own position object.
 */
import type { ReadPosition } from './types';

export const readPosition: ReadPosition = ({ timeout, maxAge }) =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, altitude, accuracy, heading, speed } }) =>
        resolve({ latitude, longitude, altitude, accuracy, heading, speed }),
      reject,
      { timeout, maximumAge: maxAge },
    );
  });
