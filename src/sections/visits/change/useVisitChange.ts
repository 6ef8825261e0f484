import { useState } from 'react';
import { useGetUser } from '@/data/operations/people/currentUser';
import { READ_AGAIN } from '@/data/operations/readAgain';
import type { AvailableTime } from '@/data/operations/records';
import { allowedChanges } from '@/data/rules/bookings/visitChangeStatus';
import { patternDate } from '@/data/rules/days';
import { createDogsListOptions, dogsListOptions } from '@/data/rules/dogs/dogCounts';
import { convert12to24 } from '@/data/rules/timesOfDay';
import { inZone } from '@/data/rules/zonedDate';
import { useAvailableTime } from '@/sections/booking/documents';
import { usePricePreview } from '@/sections/booking/paying/usePricePreview';
import { areExtrasOffered, useChosenExtras } from '@/sections/booking/useChosenExtras';
import type { Visit } from '@/sections/booking/visit';
import { extrasToChoose, extrasToSend, offeredId } from './extras';
import { lengthOptions } from './lengths';

/** By the spot's clock. */
const bookedTime = ({ date, time, length, spot }: Visit): AvailableTime => {
  const start = inZone(date, spot?.timezone);
  return { startDate: patternDate(start), startTime: time ?? convert12to24(start), length };
};

/** A booked visit as the guest wants to have it, what may be chosen, and what it costs. */
export const useVisitChange = (reservation: Visit) => {
  // As it was when the page opened: with the answer to the change the record is the new visit's.
  const [visit] = useState(reservation);
  const [booked] = useState(() => ({ time: bookedTime(visit), extras: visit.extras ?? [] }));
  const { user } = useGetUser();
  const [time, setTime] = useState(booked.time);
  const [dogs, setDogs] = useState(visit.quantity ?? 1);
  const [note, setNote] = useState(visit.note ?? '');
  const extras = extrasToChoose(reservation.spot?.extras ?? [], booked.extras);
  const chosen = useChosenExtras(extras, extrasToChoose([], booked.extras));

  const allowed = allowedChanges(visit);
  const spotId = visit.spot?.id ?? '';
  const isMoved = time.startDate !== booked.time.startDate || time.startTime !== booked.time.startTime;
  const availability = useAvailableTime(
    {
      spotId,
      date: time.startDate,
      time: time.startTime,
      length: booked.time.length,
      reservationId: visit.id,
      checkout: true,
    },
    false,
  );
  const { lengths, quantities } = availability.availableTimes ?? {};

  const selection = {
    date: time.startDate,
    time: time.startTime,
    length: time.length,
    quantity: dogs,
    ...extrasToSend(chosen.ids, booked.extras),
  };
  const preview = usePricePreview({ id: visit.id, spotId, ...selection }, READ_AGAIN.visitChange);

  return {
    visit,
    user,
    allowed,
    time,
    setTime,
    lengths: lengthOptions(lengths, isMoved ? time.length : visit.length, allowed.onlyAdd),
    setLength: (length: number) => setTime({ ...time, length }),
    dogs,
    dogOptions: quantities?.length
      ? createDogsListOptions(quantities)
      : dogsListOptions(visit.spot?.maximumDogsAllowed),
    setDogs,
    note,
    setNote,
    extras,
    extraIds: chosen.ids,
    /** Booked ones can't be taken off any more once the visit is near. */
    isLocked: (id: string) => allowed.onlyAdd && booked.extras.some((extra) => offeredId(extra) === id),
    toggleExtra: chosen.toggle,
    availability,
    preview,
    /** The price of what "Save" would send, as the server has it now; none when that can't be had any more. */
    confirmPrice: async () =>
      (await areExtrasOffered(spotId, selection.newExtraIds))
        ? preview.askPrice({ id: visit.id, spotId, ...selection })
        : undefined,
    /** What `editReservation` is sent. */
    change: { id: visit.id, note, ...selection },
  };
};

export type VisitChange = ReturnType<typeof useVisitChange>;
