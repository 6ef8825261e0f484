/*
 * Takes in a request for help, checks what it refers to, and stores it with its uploaded files.
 * All refusals come before the record is stored, so a failed request leaves none in the list.
 */
import { takeFile } from '../attachments';
import type { Context } from '../context';
import { find, RefusedError } from '../refusal';
import type { CareRequestRecord } from './records';

type CareRequest = Omit<CareRequestRecord, 'id' | 'userId' | 'attachments' | 'createdAt'> & {
  /** The names of uploaded files. */
  attachments?: string[] | null;
};

/**
 * Three files pass, a fourth is refused before one of them is taken.
 */
const MOST_FILES = 3;

export const createCareRequest = (_: unknown, request: CareRequest, context: Context): CareRequestRecord => {
  const { marketplace, viewer } = context;
  const { message, spotId, reservationId, subscriptionId, attachments } = request;
  if (!message) throw new RefusedError("Message can't be blank");
  // The results of these lookups aren't used; they only make sure that a given id exists.
  if (spotId) find(marketplace.spots, spotId, 'Spot');
  if (reservationId) find(marketplace.reservations, reservationId, 'Reservation');
  if (subscriptionId) find(marketplace.memberships, subscriptionId, 'Membership');
  if (attachments && attachments.length > MOST_FILES) throw new RefusedError('Too many files');
  // The spread comes first, so that the file names give way to what takeFile returns. Null
  // attachments become an empty list, and without a viewer the userId is null.
  const created = {
    ...request,
    id: marketplace.newId(),
    userId: viewer?.id ?? null,
    attachments: (attachments ?? []).map((filename) =>
      takeFile(context, { parentType: 'CARE_REQUEST', filename }),
    ),
    createdAt: marketplace.now().toISOString(),
  };
  marketplace.careRequests.push(created);
  return created;
};
