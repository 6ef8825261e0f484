/*
 * Keeps one unfinished checkout for each pair of guest and spot in the marketplace's intents
 * array. Saving and removing both go through the same lookup for the viewer, so a second save
 * finds the first record and overwrites it instead of adding another.
 */
import { type Context, signedIn } from '../context';
import { find } from '../refusal';
import { checkedDay } from '../time';
import type { IntentRecord } from './records';

type IntentInput = Partial<Omit<IntentRecord, 'id' | 'userId' | 'extraIds'>> & {
  spotId: string;
  extraIds?: string[] | null;
};

/**
 * A signed-out viewer has the id undefined, which equals no stored userId, so the answer is
 * undefined and not an error.
 */
export const intent = (_: unknown, { spotId }: { spotId: string }, { marketplace, viewer }: Context) =>
  marketplace.intents.find((candidate) => candidate.userId === viewer?.id && candidate.spotId === spotId);

/** A finished checkout doesn't come back at the next one. */
export const removeIntent = (context: Context, spotId: string) => {
  const { intents } = context.marketplace;
  const saved = intent(null, { spotId }, context);
  if (saved) intents.splice(intents.indexOf(saved), 1);
};

/** Keeps the checkout as it was left, one for each spot. */
export const updateIntent = (_: unknown, input: IntentInput, context: Context) => {
  const { marketplace } = context;
  const { id: userId } = signedIn(context);
  const { spotId, date, time, length, quantity, note, discountCode, extraIds, createdFrom } = input;
  const saved = intent(null, { spotId }, context);
  // All fields are written on every save, so what the input leaves out is cleared: a save with
  // only a date resets an earlier note to null.
  const fields = {
    date: date ? checkedDay(date) : null,
    time: time ?? null,
    length: length ?? null,
    quantity: quantity ?? null,
    note: note ?? null,
    discountCode: discountCode ?? null,
    extraIds: extraIds ?? [],
    createdFrom: createdFrom ?? null,
  };
  if (saved) return Object.assign(saved, fields);
  // The spot is looked up only for a new record.
  const created = { id: marketplace.newId(), userId, spotId: find(marketplace.spots, spotId).id, ...fields };
  marketplace.intents.push(created);
  return created;
};
