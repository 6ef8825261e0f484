/** A guest's membership. What it costs and grants follows from its plan. */
export interface MembershipRecord {
  id: string;
  userId: string;
  active: boolean;
  status: string;
  /** The plan by its full name, such as "bronze_new". */
  roamcardType: string;
  period: string;
  /** It began with the free trial. */
  hadTrial: boolean;
  /** The end of the trial or of the time that is paid for. */
  endsAt: string;
  cancellation: CancellationRecord | null;
}

export interface CancellationRecord {
  reason: string;
  reasonPredefined: string;
  duringTrial: boolean;
  satisfaction: string | null;
}
