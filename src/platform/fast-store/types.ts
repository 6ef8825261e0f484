/** The device's synchronous key-value store. A key that was never written reads as undefined. */
export interface FastStoreDevice {
  getString: (key: string) => string | undefined;
  getBoolean: (key: string) => boolean | undefined;
  set: (key: string, value: string | boolean) => void;
  remove: (key: string) => void;
}
