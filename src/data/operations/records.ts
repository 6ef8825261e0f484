import type { Day } from '@/data/rules/days';
import type { ResultOf } from '@/data/schema/graphql';
import type { GuestReservation } from './bookings/guestReservations';
import type { HostReservation } from './bookings/hostReservations';
import type { GET_DOG } from './dogs/dogs';
import type { GET_OTHER_USER } from './people/otherUsers';
import type { SpotReview } from './reviews/spotReviews';
import type { HostSpot, HostSpotSummary } from './spots/hostSpots';
import type { SpotDetails } from './spots/spots';

/** As much of a record as the opener has: a link knows the id, a list a few fields, an editor all of them. */
export type Known<Value> = Value extends readonly (infer Item)[]
  ? readonly Known<Item>[]
  : Value extends object
    ? { [Field in keyof Value]?: Known<Value[Field]> } & Pick<Value, Extract<keyof Value, 'id'>>
    : Value;

export type Spot = Known<SpotDetails>;
export type ManagedSpot = Known<HostSpot>;
/** As a host's list of spots has it, with what guests said. */
export type ReviewedSpot = Known<HostSpotSummary>;
export type Visit = Known<GuestReservation>;
export type HostVisit = Known<HostReservation>;
export type Person = Known<NonNullable<ResultOf<typeof GET_OTHER_USER>['user']>>;
export type Dog = Known<NonNullable<ResultOf<typeof GET_DOG>['dog']>>;
export type Review = Known<SpotReview>;
export type Photo = Partial<Known<NonNullable<SpotDetails['spotPhotos']>[number]>> & { url?: string };

/** A chosen visit. Its start is in hours after midnight (9.5 is half past nine), as its length is. */
export interface AvailableTime {
  startDate: Day;
  startTime: number;
  length: number;
}
