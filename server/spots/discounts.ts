/*
 * Creates, changes and deletes a host's discount codes. Creating and updating both go through
 * save, which lays the input over a record, checks the result and only then writes. The lists of
 * several spots can hold the same discount object, so one change shows on all of them.
 */
import { ownSpot } from '../bookings/access';
import { type Context, signedIn } from '../context';
import { find, RefusedError } from '../refusal';
import type { DiscountRecord } from './records';

interface DiscountInput {
  spotIds?: string[] | null;
  code?: string | null;
  amount: number;
  oneOff?: boolean | null;
  onlyFirstTime?: boolean | null;
  expiredAt?: string | null;
}

const ownSpots = (context: Context) => {
  const { id } = signedIn(context);
  return context.marketplace.spots.filter(({ hostId }) => hostId === id);
};

const save = (context: Context, discount: DiscountRecord, { spotIds, ...input }: DiscountInput) => {
  // Only the day can be taken away.
  const sent = Object.fromEntries(
    Object.entries(input).filter(([field, value]) => value != null || field === 'expiredAt'),
  );
  // A copy, so that a refusal below leaves the stored discount as it was.
  const next: DiscountRecord = { ...discount, ...sent };
  const spots = spotIds?.map((id) => ownSpot(context, id)) ?? [];
  if (!next.code.trim()) throw new RefusedError("Code can't be blank");
  if (next.amount <= 0) throw new RefusedError('Amount must be greater than 0');
  // A discount may keep its own code, hence the comparison of ids.
  if (spots.some((spot) => spot.discounts.some(({ id, code }) => code === next.code && id !== next.id))) {
    throw new RefusedError('Code has already been taken');
  }
  // An instant counts as its day.
  Object.assign(discount, next, { expiredAt: next.expiredAt?.slice(0, 10) ?? null });
  // Without spotIds the discount stays on the spots it has, while an empty list takes it off all
  // of them. Removing comes first, or a spot that had it already would hold it twice.
  if (spotIds) {
    remove(context, discount.id);
    for (const spot of spots) spot.discounts.push(discount);
  }
  return discount;
};

const remove = (context: Context, id: string) => {
  for (const spot of ownSpots(context))
    spot.discounts = spot.discounts.filter((discount) => discount.id !== id);
};

const ownDiscount = (context: Context, id: string) =>
  find(
    ownSpots(context).flatMap(({ discounts }) => discounts),
    id,
    'Discount code',
  );

export const createDiscount = (_: unknown, input: DiscountInput, context: Context) => {
  const id = context.marketplace.newId();
  // The empty code and the amount of 0 don't pass the checks in save, so the input has to bring
  // both.
  const blank = { id, code: '', amount: 0, expiredAt: null, oneOff: false, onlyFirstTime: false };
  return save(context, blank, input);
};

export const updateDiscount = (
  _: unknown,
  { id, ...input }: DiscountInput & { id: string },
  context: Context,
) => save(context, ownDiscount(context, id), input);

export const deleteDiscount = (_: unknown, { id }: { id: string }, context: Context) => {
  const discount = ownDiscount(context, id);
  remove(context, discount.id);
  return discount;
};
