import type { LoadFonts } from './types';

/** The files are part of the app itself. */
export const loadFonts: LoadFonts = async () => undefined;
