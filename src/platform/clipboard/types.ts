/** Puts a text where other apps can paste it from. Fails when the device doesn't let the app. */
export type CopyText = (text: string) => Promise<void>;
