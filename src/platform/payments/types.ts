/** A sheet that saves a payment card to be charged later. No money moves through it. */
export interface CardSheet {
  merchantName: string;
  buttonLabel: string;
  buttonColor: string;
  /** What Google Pay shows, in cents. */
  amount: number;
  /** Google Pay takes no real cards. */
  isTest: boolean;
  /**
   * Puts a payment method, named by the provider's id, on the guest's account. Resolves to the client secret with
   * which the provider confirms it; the sheet shows the message of a failure.
   */
  saveCard: (paymentMethodId: string | undefined) => Promise<string>;
}

/** Stripe's side of payments. */
export interface Payments {
  /** Has to run before any other call; a later one changes the key. */
  start: (options: { publishableKey: string; merchantIdentifier: string }) => Promise<void>;
  /** Gets a sheet ready, so that it opens at once. There is one at a time. */
  prepareCardSheet: (sheet: CardSheet) => Promise<void>;
  /** Resolves to whether a card was saved; false when the guest closed the sheet. */
  presentCardSheet: (sheet: CardSheet) => Promise<boolean>;
  /** Closes the sheet that is open, if there is one and it isn't saving a card. On phones only the guest can do that. */
  dismissCardSheet: () => void;
}
