/*
 * Draws one day of the list: a title, the day's reservations and blocks in the order of
 * getSortedEvents, and a button for adding a block. Presses leave through the actions object. The
 * memo at the end looks into the two lists instead of comparing the arrays themselves, so the
 * owner may build new arrays at each drawing, but it has to keep the actions object and the items
 * the same or the row is drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { listTitleDateFormatter } from '@/data/rules/dayLabels';
import { type Day, today } from '@/data/rules/days';
import type { Zone } from '@/data/rules/timeZone';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import type { CalendarBlock } from '../blockDays';
import { getSortedEvents, isBlockedDay } from '../dayEvents';
import type { CalendarReservation } from '../documents';
import { AddBlockButton } from './AddBlockButton';
import { BlockedItem } from './BlockedItem';
import { ReservationItem } from './ReservationItem';

/** What can be done on a day. */
export interface DayActions {
  openAddBlock: (day?: Day) => void;
  openEditBlock: (block: CalendarBlock, day: Day) => void;
  openReservation: (reservation: CalendarReservation) => void;
}

interface DayRowProps {
  day: Day;
  blocks: readonly CalendarBlock[];
  reservations: readonly CalendarReservation[];
  zone: Zone;
  actions: DayActions;
}

const Row = ({ day, blocks, reservations, zone, actions }: DayRowProps) => {
  const events = getSortedEvents(day, blocks, reservations, zone);
  const now = today(zone);
  // Days are texts that start with the year and end with the day of the month, so they compare in
  // date order. A past day gets neither the button nor the "No events" text, and an empty one
  // shows its title alone.
  const isPast = day < now;
  return (
    <View style={styles.day}>
      <SemiBoldM2 role="heading">{listTitleDateFormatter(day, 'EEE, ', '', now)}</SemiBoldM2>
      {events.map((event) =>
        event.type === 'reservation' ? (
          <ReservationItem
            key={`visit ${event.item.id}`}
            reservation={event.item}
            zone={zone}
            onPress={actions.openReservation}
          />
        ) : (
          <BlockedItem
            key={event.item.id}
            block={event.item}
            day={day}
            zone={zone}
            onPress={actions.openEditBlock}
          />
        ),
      )}
      {!isPast && !isBlockedDay(blocks, day) && (
        <>
          {!events.length && <RegularP color="mediumGray">No events</RegularP>}
          <AddBlockButton onPress={() => actions.openAddBlock(day)} />
        </>
      )}
    </View>
  );
};

/**
 * Compares by position and identity: a copy of an item counts as a change, and so does another
 * order. Two empty lists are the same. The lengths are compared first, as every() alone would
 * accept a list that is merely the beginning of the other.
 */
const sameItems = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

/** Draws again only when its own day has changed: longer periods bring new lists with the same items. */
export const DayRow = memo(
  Row,
  (before, after) =>
    before.day === after.day &&
    before.zone === after.zone &&
    before.actions === after.actions &&
    sameItems(before.blocks, after.blocks) &&
    sameItems(before.reservations, after.reservations),
);

const styles = StyleSheet.create({
  day: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
});
