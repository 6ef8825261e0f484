import { dayjs } from '@/data/rules/dayjs';

const MINUTE = 60_000;

/** How long ago the last message was written, and for one of last week or before its date in UTC. */
export const lastMessageTimePassed = (time?: string | null, now = dayjs()) => {
  const written = dayjs.utc(time ?? now);
  if (now.diff(written, 'second') < 60) return 'Now';
  const minutes = now.diff(written, 'minute');
  if (minutes < 60) return `${minutes}m`;
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return `${hours}h`;
  const days = Math.floor(hours / 24);
  return days < 7 ? `${days}d` : written.format('MM/DD/YY');
};

/** When the label has to be worked out again; never for one that shows many hours. */
export const nextLook = (time?: string | null, now = dayjs()) => {
  const minutes = now.diff(dayjs.utc(time ?? now), 'minute');
  if (minutes < 59) return MINUTE;
  return minutes < 23 * 60 ? 30 * MINUTE : undefined;
};
