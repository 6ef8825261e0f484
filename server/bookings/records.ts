/** A booked visit. Its state is the server's; "upcoming", "active" and "past" follow from the clock. */
export interface ReservationRecord extends Price {
  id: string;
  /** Names the visit in the link that invites others to it; the secret lets them see it. */
  code: string;
  guestSecret: string;
  spotId: string;
  userId: string;
  /** Who opened the invitation, and who joined by it. */
  invitedIds: string[];
  guestIds: string[];
  /** The start, as ISO 8601 text. */
  date: string;
  /** Hours. */
  length: number;
  quantity: number;
  status: string;
  /** Until then the host thinks about a visit that isn't booked at once; without an end in the sample data. */
  answeredAt: string | null;
  note: string | null;
  extras: BookedExtraRecord[];
  discountCode: string | null;
  /** The guest's plan when the visit was booked. */
  roamcardType: string | null;
  /** What the guest's card was charged; what it was given back counts below 0. */
  payments: number[];
  fullRefund: boolean;
  cancelReason: string | null;
  createdFrom: string | null;
  createdAt: string;
  updatedAt: string;
  /** The host has looked at the reminder to review this guest. */
  reviewReminderSeen: boolean;
}

/** What a visit costs, in dollars; a credit is worth one. */
export interface Price {
  /** For one dog and one hour. */
  price: number;
  discountDue: number;
  /** The two parts of a member's discount: the host's and the marketplace's. */
  roamcardHostDiscount: number;
  roamcardServiceDiscount: number;
  roamcardCreditsDue: number;
  creditsDue: number;
  totalDue: number;
}

/** A spot's extra as it was when it was booked. */
export interface BookedExtraRecord {
  id: string;
  fromId: string;
  title: string;
  description: string;
  price: number;
}

/** Credits that a guest was given for bookings, for example for inviting somebody. */
export interface CreditGrantRecord {
  userId: string;
  amount: number;
}

/** A guest's unfinished checkout of one spot. */
export interface IntentRecord {
  id: string;
  userId: string;
  spotId: string;
  date: string | null;
  time: number | null;
  length: number | null;
  quantity: number | null;
  note: string | null;
  discountCode: string | null;
  extraIds: string[];
  createdFrom: string | null;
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
