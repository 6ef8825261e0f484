/** What a guest says of a visit, or a host of a guest. */
export interface ReviewRecord extends ReviewAnswers {
  id: string;
  reservationId: string;
  providedById: string;
  /** The spot it is about; none when a host reviews a guest. */
  spotId: string | null;
  /** The guest it is about; none when a guest reviews a spot. */
  guestId: string | null;
  createdAt: string;
  /** None while it is a draft, which only its writer sees. */
  submittedAt: string | null;
  /** The host has seen it. */
  received: boolean;
  photos: { id: string; image: string }[];
  upvotedByIds: string[];
  reply: ReplyRecord | null;
}

/** Each as the schema has it; one that was never given is missing. */
export interface ReviewAnswers {
  stars?: number | null;
  comment?: string | null;
  privateComment?: string | null;
  cleanAsExpected?: string | null;
  fencingSecureEnough?: string | null;
  dogsPresent?: string | null;
  dogsPresentComment?: string | null;
  peoplePresent?: string | null;
  peoplePresentComment?: string | null;
  domesticAnimalsPresent?: string | null;
  domesticAnimalsPresentComment?: string | null;
  dogsEncounters?: string | null;
  dogsEncountersComment?: string | null;
  peopleEncounters?: string | null;
  peopleEncountersComment?: string | null;
  swimmingPool?: string | null;
  lakeOrPond?: string | null;
  riverStreamOrCreek?: string | null;
  beach?: string | null;
  agilityEquipment?: string | null;
  parkourObstacles?: string | null;
  trail?: string | null;
  indoorPlaySpace?: string | null;
  field?: string | null;
  smallDogFriendly?: string | null;
}

/** The host's public answer to a review. */
export interface ReplyRecord {
  id: string;
  text: string;
  createdAt: string;
}
