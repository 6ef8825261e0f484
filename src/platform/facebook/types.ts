export interface Facebook {
  start: (appId: string) => void;
  setAdvertiserTracking: (enabled: boolean) => Promise<void>;
  /** By its id Facebook knows the event again that the server reports as well. */
  logEvent: (
    name: 'Lead' | 'CompletedRegistration' | 'Booking' | 'SubmitApplication' | 'Schedule',
    id: string,
  ) => void;
  /** A purchase of so many dollars. */
  logPurchase: (amount: number, id: string) => void;
  /** Facebook's dialog for a post with that link and those words. Resolves when it has closed, posted or not. */
  shareLink: (url: string, quote?: string) => Promise<void>;
}
