/** A guest's membership. */
export interface MembershipRecord {
  id: string;
  userId: string;
  active: boolean;
  status: string;
  /** The plan by its full name, such as "bronze_new"; empty for a membership that is none of the plan's. */
  roamcardType: string;
  period: string;
  /** It began with the free trial. */
  hadTrial: boolean;
  /** The trial, or the month or year that is paid for. */
  startsAt: string;
  endsAt: string;
  /** That time in months, and what each of them cost and brought. */
  paid: { months: number; price: number; credits: number };
  /** All that it cost so far. */
  charges: { date: string; amount: number }[];
  credits: CreditsRecord[];
  cancellation: CancellationRecord | null;
}

/** Credits that came together and run out together. */
export interface CreditsRecord {
  amount: number;
  createdAt: string;
  expiresAt: string;
}

export interface CancellationRecord {
  reason: string;
  reasonPredefined: string;
  duringTrial: boolean;
  satisfaction: string | null;
}
