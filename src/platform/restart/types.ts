/** Starts the app anew. */
export type RestartApp = () => void;
