/*
 * Turns a hosted visit into a calendar event and passes it to `addEventToDeviceCalendar`. The
 * title carries the guest, whether it is a first visit and the number of dogs; the notes carry the
 * same guest and dogs with the safety rules below them. The end is worked out from the whole
 * reservation by `getReservationEndTime`.
 */
import pluralize from 'pluralize';
import { dayjs } from '@/data/rules/dayjs';
import { os } from '@/platform/os';
import { baseUrl } from '../client/environment';
import { getReservationEndTime } from '../rules/bookings/visitTimes';
import { addEventToDeviceCalendar } from './deviceCalendar';

interface HostedVisit {
  id: string;
  date: string;
  /** Hours. */
  length: number;
  /**
   * With null or 0 the notes leave out the line on dogs, while the title says `0 dogs`.
   */
  quantity?: number | null;
  user?: { nameAndInitial?: string | null } | null;
  /**
   * Null and a missing value count as 0 here: the title then says `first time`.
   */
  previuosVisitsFromGuest?: number | null;
}

const RULES = [
  'Host safety rules:',
  '- Never meet guest dogs unless you confirm with the guest in advance.',
  '- If you have dogs, make sure they are kept securely away from the spot.',
  '- Try to keep your spot reasonably clean and free of hazards.',
  '- Make sure any gates are unlocked and guests can easily access your spot.',
];

/** Offers the device's calendar a visit as its host needs it there. */
export const addEventToCalendar = (reservation: HostedVisit) => {
  const { id, date, user, quantity, previuosVisitsFromGuest } = reservation;
  const guest = user?.nameAndInitial;
  const url = `${baseUrl}/host_account/reservations/${id}`;
  // `filter` drops the lines whose value is missing, so no empty line or bare `Guest:` gets into
  // the notes.
  const notes = [guest && `Guest: ${guest}`, quantity && `Dogs: ${quantity}`, ...RULES].filter(Boolean);
  // Nobody waits for this: a calendar that fails is told to the person by the called function
  // itself.
  void addEventToDeviceCalendar({
    title: `${guest ?? 'Guest'}${previuosVisitsFromGuest ? '' : ' first time'} - ${pluralize('dog', quantity ?? 0, true)}`,
    startDate: dayjs(date).toISOString(),
    endDate: getReservationEndTime(reservation).toISOString(),
    url,
    // Android's calendar has no field for an address.
    notes: (os === 'android' ? [url, ...notes] : notes).join('\n'),
  });
};
