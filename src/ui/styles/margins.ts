/*
 * Turns lengths by side into React Native's margin properties, beside a few fixed bottom margins.
 */
import type { DimensionValue, FlexStyle } from 'react-native';
import { capitalizeFirstLetter } from '../text/capitals';

type Side = 'top' | 'bottom' | 'left' | 'right' | 'vertical' | 'horizontal';

/** Lengths by side, as most of the kit's components take them. */
export type Margin = Partial<Record<Side, DimensionValue>>;

/**
 * `{ top: 8 }` gives `{ marginTop: 8 }`, and no margin gives an empty style. The property name is
 * built from the side's name, so a new side must fit one.
 */
export const getMarginStyle = (margin?: Margin): FlexStyle =>
  Object.fromEntries(
    Object.entries(margin ?? {}).map(([side, length]) => [`margin${capitalizeFirstLetter(side)}`, length]),
  );

export const marginStyles = {
  mb8: { marginBottom: 8 },
  mb16: { marginBottom: 16 },
  mb24: { marginBottom: 24 },
  mb32: { marginBottom: 32 },
} as const;
