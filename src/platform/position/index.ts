import { getCurrentPositionAsync } from 'expo-location';
import type { ReadPosition } from './types';

export const readPosition: ReadPosition = ({ timeout }) =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Finding the position took too long')), timeout);
    getCurrentPositionAsync()
      .then(({ coords }) => resolve(coords), reject)
      .finally(() => clearTimeout(timer));
  });
