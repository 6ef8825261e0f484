/** Makes the app's font files usable under the names of their faces. */
export type LoadFonts = () => Promise<void>;
