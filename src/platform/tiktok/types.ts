/** TikTok's measuring of ads. */
export interface TikTok {
  start: (options: {
    /** The app's name in the phone's own store. */
    appId: string;
    tikTokAppId: string;
    secret: string;
    debug: boolean;
  }) => Promise<void>;
  logRegistration: () => Promise<void>;
  logStartTrial: () => Promise<void>;
  logPurchase: () => Promise<void>;
}
