export interface Facebook {
  setAdvertiserTracking: (enabled: boolean) => Promise<void>;
}
