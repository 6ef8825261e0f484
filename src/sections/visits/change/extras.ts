import type { Visit } from '@/sections/booking/visit';

export type Extra = NonNullable<Visit['extras']>[number];
type Extras = readonly Extra[];

/** A booked extra has an id of its own; this is the id of the spot's extra that it was. */
export const offeredId = ({ id, fromId }: Extra) => fromId ?? id;

/**
 * All that can be chosen, each by the id of the spot's extra. What is booked stays at its price, and when the spot
 * has dropped it.
 */
export const extrasToChoose = (offered: Extras, booked: Extras): Extra[] => {
  const bookedOnes = new Map(booked.map((extra) => [offeredId(extra), { ...extra, id: offeredId(extra) }]));
  const all = new Map(offered.map((extra) => [extra.id, extra]));
  return [...new Map([...all, ...bookedOnes]).values()];
};

/** The choice as the server takes it: booked extras that stay by their own ids, new ones by those of the spot. */
export const extrasToSend = (chosenIds: readonly string[], booked: Extras) => ({
  existedExtraIds: booked.filter((extra) => chosenIds.includes(offeredId(extra))).map(({ id }) => id),
  newExtraIds: chosenIds.filter((id) => !booked.some((extra) => offeredId(extra) === id)),
});
