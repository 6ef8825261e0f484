/*
 * Shows a block on one of its days as a calendar item, with the text, height and offset worked out
 * from its times.
 */
import type { Day } from '@/data/rules/days';
import type { Zone } from '@/data/rules/timeZone';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { CalendarBlock } from '../blockDays';
import { CalendarItem } from './CalendarItem';
import { blockTimeFormatter, heightBlock, offsetBlock } from './itemTimes';

interface BlockedItemProps {
  block: CalendarBlock;
  /** The one of its days on which it shows. */
  day: Day;
  zone: Zone;
  /**
   * Gets the day as well, since a block can show on several days and the block alone doesn't tell
   * which was pressed.
   */
  onPress: (block: CalendarBlock, day: Day) => void;
}

export const BlockedItem = ({ block, day, zone, onPress }: BlockedItemProps) => (
  <CalendarItem
    picture={<Icons.CalendarBlockIcon size={24} color={Palette.deepGray} />}
    name="Blocked"
    time={blockTimeFormatter(block, day)}
    color="deepGray"
    backgroundColor={Palette.showWhite}
    height={heightBlock(block)}
    offset={offsetBlock(block, day, zone)}
    onPress={() => onPress(block, day)}
  />
);
