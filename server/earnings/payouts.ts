import { sumOf } from '../bookings/price';
import type { Context } from '../context';
import type { Records } from '../records';
import { pageOf } from '../page';
import type { PersonRecord } from '../people/records';
import { DAY, dayOf } from '../time';
import { earned } from './earnings';
import type { PayoutRecord } from './records';

/** The bank takes so long. */
const TRANSFER = 4 * DAY;

const payoutsOf = ({ payouts }: Records, hostId: string) =>
  payouts.filter((payout) => payout.hostId === hostId);

/** Pays on the first day after a month what was earned by its end and not paid yet; a refund lowers the next one. */
export const payOut = (marketplace: Records, hostId: string, payday: Date, failed = false) => {
  const paid = payoutsOf(marketplace, hostId).filter((payout) => !payout.failed);
  const due = sumOf([
    earned(marketplace, hostId, { to: dayOf(new Date(payday.getTime() - DAY)) }),
    ...paid.map(({ payout }) => -payout),
  ]);
  const id = `${hostId}-${dayOf(payday)}`;
  if (due <= 0 || marketplace.payouts.some((payout) => payout.id === id)) return;
  marketplace.payouts.push({ id, hostId, createdAt: payday.toISOString(), payout: due, failed });
};

/** The first days of the months since the first visit, until now. */
export const paydays = ({ reservations, now }: Records) => {
  const visits = reservations.map(({ date }) => Date.parse(date));
  // West of Greenwich the first one may lie in the month before.
  const first = new Date(Math.min(now().getTime(), ...visits) - DAY);
  const days: Date[] = [];
  for (let month = 1; ; month += 1) {
    const payday = new Date(Date.UTC(first.getUTCFullYear(), first.getUTCMonth() + month, 1, 12));
    if (payday > now()) return days;
    days.push(payday);
  }
};

/** Makes the payouts that are due, for hosts whose bank account is known. */
export const makePayouts = (marketplace: Records) => {
  const due = paydays(marketplace).filter((payday) => dayOf(payday) > marketplace.paidUntil);
  for (const payday of due) {
    marketplace.paidUntil = dayOf(payday);
    for (const { id, payoutEnabled } of marketplace.people) {
      if (payoutEnabled) payOut(marketplace, id, payday);
    }
  }
};

export const payouts = ({ id }: PersonRecord, _: unknown, { marketplace }: Context) => {
  const latestFirst = payoutsOf(marketplace, id).sort((one, other) =>
    other.createdAt.localeCompare(one.createdAt),
  );
  const { collection, metadata } = pageOf(latestFirst, { limit: 100 });
  const today = dayOf(marketplace.now());
  return {
    collection,
    metadata: {
      ...metadata,
      totalEarnings: earned(marketplace, id),
      monthToDateEarnings: earned(marketplace, id, { from: `${today.slice(0, 7)}-01` }),
    },
  };
};

/** None while the money is on its way. */
export const payoutSuccess = ({ failed, createdAt }: PayoutRecord, _: unknown, { marketplace }: Context) =>
  marketplace.now().getTime() - Date.parse(createdAt) < TRANSFER ? null : !failed;
