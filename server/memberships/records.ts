export interface MembershipRecord {
  id: string;
  userId: string;
  active: boolean;
  status: string;
  roamcardType: string;
}
