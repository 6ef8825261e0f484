import { Dimensions } from 'react-native';

/** The smallest phones, held either way. */
export const isIphoneSE = () => {
  const { width, height } = Dimensions.get('window');
  return [width, height].some((side) => side === 320 || side === 568);
};

/** `small` on the smallest phones. */
export const concernSESize = <Size>(normal: Size, small: Size) => (isIphoneSE() ? small : normal);
