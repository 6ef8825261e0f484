/*
 * Types the host calendar and its two block screens, which share `BlockParams`; editing also needs
 * the block itself.
 */
import type { ManagedSpot } from '@/data/operations/records';
import type { Day } from '@/data/rules/days';
import type { BlockRecord, CalendarBlock } from '@/sections/host-calendar/blockDays';
import type { Params } from './params';

type BlockParams = { spot: ManagedSpot; day?: Day; onBack?: (block: BlockRecord) => void };

export type HostCalendarParams = {
  /**
   * `spots` is required even when `currentSpot` is given.
   */
  HostCalendar: Params<{
    spots: readonly ManagedSpot[];
    firstSpot?: ManagedSpot;
    currentSpot?: ManagedSpot;
  }>;
  CalendarEditBlock: Params<BlockParams & { block: CalendarBlock }>;
  CalendarAddBlockController: Params<BlockParams>;
};
