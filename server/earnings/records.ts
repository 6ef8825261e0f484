/** What a host was sent for the time until the end of a month. It never changes once made. */
export interface PayoutRecord {
  id: string;
  hostId: string;
  createdAt: string;
  /** Dollars. */
  payout: number;
  /** The bank sent it back; the next payout brings it again. */
  failed: boolean;
}
