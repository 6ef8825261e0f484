import { useCallback, useEffect, useRef, useState } from 'react';
import { attempt } from '@/data/analytics/attempt';
import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import { dayjs } from '@/data/rules/dayjs';
import { latest, patternDate, today } from '@/data/rules/days';
import { inZone } from '@/data/rules/zonedDate';
import { useIsThere } from '@/flows/navigation/useIsThere';
import { afterDelay } from '@/ui/sheet/afterDelay';
import type { BlockRecord } from '../blockDays';
import { onDayChange } from '../calendarView';
import { type CalendarSpot, useReservationsInRange } from '../documents';

/** Long enough for the message that the change was saved. */
const DELAY = 1500;

type Visit = Parameters<typeof getReservationEndTime>[0];

const overlaps = (visit: Visit, { starts, ends }: BlockRecord) =>
  dayjs(visit.date).isBefore(ends) && dayjs(getReservationEndTime(visit)).isAfter(starts);

/** Shows a changed block on the calendar, and warns of visits that it doesn't cancel. */
export const useHeadsUp = ({ id, timezone }: CalendarSpot) => {
  const [present, setPresent] = useState(false);
  const { getReservations } = useReservationsInRange(id);
  const isThere = useIsThere();
  const checked = useRef<BlockRecord>(undefined);
  const callOff = useRef<() => void>(undefined);
  useEffect(() => () => callOff.current?.(), []);

  const headsUpCalculation = useCallback(
    (block: BlockRecord) => {
      // A late answer may find the calendar left, which opens anew next time.
      if (!isThere()) return;
      const now = today(timezone);
      const day = block.recurrentType ? now : latest(now, patternDate(inZone(block.starts, timezone)));
      // In Firefox a list that is replaced while it is hidden gets the old one's place.
      setTimeout(() => onDayChange(day));

      callOff.current?.();
      checked.current = block;
      void attempt(async () => {
        const visits = await getReservations(block.starts, block.ends);
        if (!isThere() || checked.current !== block) return;
        if (visits.some((visit) => overlaps(visit, block))) {
          callOff.current = afterDelay(DELAY, () => setPresent(true));
        }
      });
    },
    [getReservations, isThere, timezone],
  );
  return { headsUpCalculation, sheet: { present, onClose: () => setPresent(false) } };
};
