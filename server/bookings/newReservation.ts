/*
 * Builds a full record from the fields a visit must bring and defaults for the rest. The given
 * visit is spread last and wins: a totalDue of 20 makes payments [20] unless the caller passes its
 * own.
 */
import { randomUUID } from 'node:crypto';
import type { Price, ReservationRecord } from './records';

type Visit = Pick<
  ReservationRecord,
  'id' | 'spotId' | 'userId' | 'date' | 'length' | 'quantity' | 'createdAt' | keyof Price
>;

/** A booked and paid visit. */
export const newReservation = (visit: Visit & Partial<ReservationRecord>): ReservationRecord => ({
  code: `FN${visit.id}`,
  guestSecret: randomUUID(),
  invitedIds: [],
  guestIds: [],
  status: 'confirmed',
  answeredAt: null,
  note: null,
  extras: [],
  discountCode: null,
  roamcardType: null,
  payments: visit.totalDue ? [visit.totalDue] : [],
  fullRefund: false,
  cancelReason: null,
  createdFrom: null,
  updatedAt: visit.createdAt,
  reviewReminderSeen: false,
  ...visit,
});
