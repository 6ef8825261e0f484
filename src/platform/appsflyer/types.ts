export interface AppsFlyer {
  logEvent: (name: string, values: Record<string, string>) => Promise<void>;
}
