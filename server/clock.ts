import type { GraphQLSchema } from 'graphql';
import { refund } from './bookings/cancellations';
import { clockOf } from './bookings/slots';
import { startOf } from './bookings/states';
import { makePayouts } from './earnings/payouts';
import { wrapFields } from './fields';
import type { Records } from './records';

/** Hosts answer, spots open again and payouts are made; memberships have a clock of their own. */
const passTime = (marketplace: Records) => {
  const now = marketplace.now();
  for (const spot of marketplace.spots) {
    if (!spot.live && spot.turnBackOnAt && spot.turnBackOnAt <= clockOf(spot, now).date) {
      Object.assign(spot, { live: true, turnBackOnAt: null, turnOffReason: null });
    }
  }
  for (const visit of marketplace.reservations.filter(({ status }) => status === 'waiting')) {
    if (visit.answeredAt && new Date(visit.answeredAt) <= now) visit.status = 'confirmed';
    else if (startOf(visit) <= now) refund(marketplace, visit, { status: 'cancelled_by_timeout' });
  }
  makePayouts(marketplace);
};

/** Before each request what time has brought is done, as on a server that never sleeps. */
export const letTimePass = (schema: GraphQLSchema) => {
  for (const type of ['Query', 'Mutation']) {
    wrapFields(schema, type, (_, resolve) => (row, args, context, info) => {
      passTime(context.marketplace);
      return resolve(row, args, context, info);
    });
  }
};
