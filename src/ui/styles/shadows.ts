/*
 * Builds the kit's shadows with one function: iOS draws them from the shadow properties, Android
 * from the elevation. Where a style is chosen by `os`, Android gets a thin border instead.
 */
import type { ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';

export const shadow = (opacity: number, radius: number, elevation?: number): ViewStyle => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});

export const headerShadowStyle = shadow(0.1, 10, 2);
/**
 * No elevation is given, so Android draws no shadow for this one.
 */
export const iosShadowStyle = shadow(0.35, 5);
export const shadowStyle = shadow(0.35, 5, 2);
export const roamcardShadowCard = shadow(0.15, 12, 4);
export const cardShadowStyle: ViewStyle =
  os === 'android' ? { borderWidth: 1, borderColor: Palette.lightGray } : shadow(0.15, 5);

/** The upper edge of a bar that lies over the end of a page. */
export const footerEdgeStyle: ViewStyle =
  os === 'android' ? { borderTopWidth: 1, borderTopColor: Palette.softGray } : iosShadowStyle;

export const textUnderline = { textDecorationLine: 'underline' } as const;
