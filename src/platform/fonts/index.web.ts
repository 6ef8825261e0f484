/*
 * Registers the bundled fonts with the document and waits until each has loaded or failed.
 */
import type { LoadFonts } from './types';

/**
 * The keys become family names, so a style picks weight and slant by family, as with
 * 'WorkSans-BoldItalic'.
 */
const FACES: Record<string, string> = {
  'WorkSans-Regular': require('../../../assets/fonts/WorkSans-Regular.ttf'),
  'WorkSans-Medium': require('../../../assets/fonts/WorkSans-Medium.ttf'),
  'WorkSans-SemiBold': require('../../../assets/fonts/WorkSans-SemiBold.ttf'),
  'WorkSans-Bold': require('../../../assets/fonts/WorkSans-Bold.ttf'),
  'WorkSans-BoldItalic': require('../../../assets/fonts/WorkSans-BoldItalic.ttf'),
};

export const loadFonts: LoadFonts = async () => {
  // The first frame has no text yet.
  await new Promise(requestAnimationFrame);
  const faces = Object.entries(FACES).map(([name, address]) => new FontFace(name, `url(${address})`));
  faces.forEach((face) => document.fonts.add(face));
  // Unlike `Promise.all`, this doesn't reject when one font fails, so the caller goes on with the
  // others.
  await Promise.allSettled(faces.map((face) => face.load()));
};
