import { type PaletteName, paletteColor } from '@/palette';

/** A name of the palette, or a colour itself. */
export type ColorName = PaletteName | (string & {});

export const colorOf = (color: ColorName) => paletteColor(color) ?? color;
