/** The picture that the system shows while the app starts. */
export interface Splash {
  /** Keeps it until `hide`; has to run before anything is drawn. */
  keep: () => void;
  /** Fades it out. */
  hide: () => void;
}
