export interface AppsFlyer {
  start: (options: { devKey: string; appStoreId: string }) => Promise<void>;
  /** The name under which the service knows this installation; none when it has none. */
  deviceId: () => Promise<string | undefined>;
  logEvent: (name: string, values: Record<string, string>) => Promise<void>;
}
