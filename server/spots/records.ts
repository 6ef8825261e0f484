/** A place that a host offers. */
export interface SpotRecord {
  id: string;
  hostId: string;
  title: string;
  /** Dollars for one dog and one hour. */
  price: number;
  timezone: string;
  live: boolean;
}
