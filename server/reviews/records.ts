/** What a guest says of a visit, or a host of a guest. */
export interface ReviewRecord {
  id: string;
  reservationId: string;
  providedById: string;
  /** The spot it is about; none when a host reviews a guest. */
  spotId: string | null;
  /** The guest it is about; none when a guest reviews a spot. */
  guestId: string | null;
  stars: number | null;
  createdAt: string;
  submittedAt: string | null;
}
