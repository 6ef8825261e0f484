const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/** An IANA name. Without one the device's own zone counts. */
export type Zone = string | null | undefined;

/** Making a formatter is slow, on phones most of all. */
const clocks = new Map<string, Intl.DateTimeFormat>();

const clockOf = (zone: string) => {
  let clock = clocks.get(zone);
  if (!clock) {
    clock = new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    clocks.set(zone, clock);
  }
  return clock;
};

/** How far the zone's clocks are ahead of UTC at that instant, in minutes. */
export const offsetAt = (instant: Date, zone: Zone): number => {
  if (!zone) return -instant.getTimezoneOffset();
  // Newer browsers know without a formatter.
  if (typeof Temporal !== 'undefined')
    return (
      Temporal.Instant.fromEpochMilliseconds(instant.getTime()).toZonedDateTimeISO(zone).offsetNanoseconds /
      6e10
    );
  // The digits of the whole text, since not every phone can format to parts.
  const [month = 0, day = 0, year = 0, hour = 0, minute = 0, second = 0] = (
    clockOf(zone).format(instant).match(/\d+/g) ?? []
  ).map(Number);
  // Some engines write midnight as 24:00.
  const wallClock = Date.UTC(year, month - 1, day, hour % 24, minute, second);
  return (wallClock - Math.floor(instant.getTime() / 1000) * 1000) / MINUTE;
};

/** The wall clock of the zone at that instant, to be read from the UTC fields of the result. */
export const toWallClock = (instant: Date, zone: Zone): Date =>
  new Date(instant.getTime() + offsetAt(instant, zone) * MINUTE);

/**
 * The instant at which the zone's wall clock shows the UTC fields of `wallClock`. Of an hour that the clocks
 * repeat it is the first one; a time that they skip counts on from before the change, so 2:30 is then 3:30.
 */
export const fromWallClock = (wallClock: Date, zone: Zone): Date => {
  const time = wallClock.getTime();
  const before = offsetAt(new Date(time - DAY), zone);
  const after = offsetAt(new Date(time + DAY), zone);
  const early = new Date(time - before * MINUTE);
  if (before === after || offsetAt(early, zone) === before) return early;
  const late = new Date(time - after * MINUTE);
  return offsetAt(late, zone) === after ? late : early;
};
