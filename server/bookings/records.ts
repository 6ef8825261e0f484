/** A booked visit. Its state is the server's; "upcoming", "active" and "past" follow from the clock. */
export interface ReservationRecord {
  id: string;
  spotId: string;
  userId: string;
  guestIds: string[];
  /** The start, as ISO 8601 text. */
  date: string;
  /** Hours. */
  length: number;
  quantity: number;
  status: string;
}

/** Time that a host blocked on a spot's calendar. */
export interface CalendarBlockRecord {
  id: string;
  spotId: string;
  starts: string;
  ends: string;
  stops: string | null;
  weekDays: number[];
  recurrentType: string | null;
}
