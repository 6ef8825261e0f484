/*
 * Decides whether a host's block takes a given time, and lets hosts list, create, change and
 * delete the blocks of their own spots. Repeats are counted in wall-clock time, as dates whose UTC
 * fields show the spot's local clock, and turned back into real instants before they are compared.
 * The resolvers go through ownSpot or ownBlock before they read or change a block.
 */
import { fromWallClock, toWallClock } from '../../src/data/rules/timeZone';
import type { Context } from '../context';
import { find, RefusedError } from '../refusal';
import { DAY } from '../time';
import { ownSpot } from './access';
import type { CalendarBlockRecord } from './records';

const startOfDay = (wallClock: number) => Math.floor(wallClock / DAY) * DAY;

const repeatsOn = (day: number, { recurrentType, weekDays }: CalendarBlockRecord, firstDay: number) => {
  // Both are midnights on the wall clock, where each day has 24 hours, so this is a whole number.
  const days = (day - firstDay) / DAY;
  if (days < 0) return false;
  switch (recurrentType) {
    case 'DAILY':
      return true;
    case 'WEEKLY':
      return days % 7 === 0;
    case 'BIWEEKLY':
      return days % 14 === 0;
    case 'MONTHLY':
      // Months without that date are skipped: a block from 31 January comes back on 31 March.
      return new Date(day).getUTCDate() === new Date(firstDay).getUTCDate();
    default:
      return weekDays.includes(new Date(day).getUTCDay());
  }
};

/** Whether the block takes some of that time. It repeats by the clock of the spot's zone. */
export const blocks = (block: CalendarBlockRecord, zone: string, start: Date, end: Date) => {
  // Strict on both sides, so a visit may start the moment a block ends.
  const overlaps = (from: Date, to: Date) => from < end && to > start;
  const first = new Date(block.starts);
  const last = new Date(block.ends);
  if (!block.recurrentType && !block.weekDays.length) return overlaps(first, last);

  const opens = toWallClock(first, zone).getTime();
  const duration = toWallClock(last, zone).getTime() - opens;
  const lastDay = startOfDay(toWallClock(end, zone).getTime());
  // Going back by the duration finds a block that began the day before: for one from 22 to 2, a
  // visit at 1 starts the search at 21 on the previous day.
  let day = startOfDay(toWallClock(start, zone).getTime() - duration);
  for (; day <= lastDay; day += DAY) {
    if (!repeatsOn(day, block, startOfDay(opens))) continue;
    const from = day + opens - startOfDay(opens);
    const begins = fromWallClock(new Date(from), zone);
    // Later days begin later still, so the search can end. A repeat that begins before the stop
    // counts in full.
    if (block.stops && begins > new Date(block.stops)) return false;
    if (overlaps(begins, fromWallClock(new Date(from + duration), zone))) return true;
  }
  return false;
};

type BlockInput = Pick<CalendarBlockRecord, 'starts' | 'ends'> &
  Partial<Pick<CalendarBlockRecord, 'stops' | 'recurrentType'>> & { weekDays?: number[] | null };

const blockFields = ({ starts, ends, stops = null, weekDays, recurrentType = null }: BlockInput) => {
  // Written as a negation so that unreadable dates are refused too: a comparison with NaN is
  // false.
  if (!(new Date(starts) < new Date(ends))) throw new RefusedError('The end must be after the start.');
  // What isn't given becomes empty, so an update replaces the whole schedule: leaving out stops
  // removes the old one.
  return { starts, ends, stops, weekDays: weekDays ?? [], recurrentType };
};

const ownBlock = (context: Context, id: string) => {
  const block = find(context.marketplace.blocks, id, 'Block');
  ownSpot(context, block.spotId);
  return block;
};

export const blockResolvers = {
  Query: {
    calendarBlocks: (_: unknown, { spotId }: { spotId: string }, context: Context) => {
      ownSpot(context, spotId);
      return context.marketplace.blocks.filter((block) => block.spotId === spotId);
    },
  },
  Mutation: {
    createBlock: (_: unknown, { spotId, ...input }: BlockInput & { spotId: string }, context: Context) => {
      const { marketplace } = context;
      // The spot and the input are checked while the record is built, so a refusal leaves the list
      // as it was.
      const block = { id: marketplace.newId(), spotId: ownSpot(context, spotId).id, ...blockFields(input) };
      marketplace.blocks.push(block);
      return block;
    },
    updateBlock: (_: unknown, { id, ...input }: BlockInput & { id: string }, context: Context) =>
      Object.assign(ownBlock(context, id), blockFields(input)),
    deleteBlock: (_: unknown, { id }: { id: string }, context: Context) => {
      const block = ownBlock(context, id);
      const { blocks: all } = context.marketplace;
      all.splice(all.indexOf(block), 1);
      return block;
    },
  },
};
