/*
 * Checks the conversion between instants and wall clocks, and the offset behind both. The first
 * table goes both ways, so its times all exist in their zone. Skipped times get a table of their
 * own, since no instant shows them and they cannot come back unchanged.
 */
import { fromWallClock, offsetAt, toWallClock } from './timeZone';

test.each([
  // zone, wall clock, instant
  ['America/Los_Angeles', '2024-07-01T09:30', '2024-07-01T16:30'],
  ['Asia/Kolkata', '2024-07-01T00:00', '2024-06-30T18:30'],
  ['Australia/Lord_Howe', '2024-07-01T00:00', '2024-06-30T13:30'],
  ['Europe/London', '1969-01-01T12:00', '1969-01-01T11:00'],
  ['Pacific/Kiritimati', '2024-03-10T00:00', '2024-03-09T10:00'],
  // The hours around both changes of clocks, and an hour that comes twice: the first one counts.
  ['America/Los_Angeles', '2024-03-10T01:59', '2024-03-10T09:59'],
  ['America/Los_Angeles', '2024-03-10T03:00', '2024-03-10T10:00'],
  ['America/Los_Angeles', '2024-11-03T01:30', '2024-11-03T08:30'],
  ['America/Los_Angeles', '2024-11-03T02:00', '2024-11-03T10:00'],
  ['Europe/Berlin', '2024-03-31T00:00', '2024-03-30T23:00'],
])('%s shows %s at %s UTC', (zone, wallClock, instant) => {
  // Both texts are read as UTC: `shown` carries the wall clock in its UTC fields, `moment` is the
  // real instant.
  const [shown, moment] = [new Date(`${wallClock}Z`), new Date(`${instant}Z`)];
  expect(fromWallClock(shown, zone)).toEqual(moment);
  expect(toWallClock(moment, zone)).toEqual(shown);
});

// At 2:30 neither offset fits: with -420 the instant is 9:30 UTC, when -480 still holds. So the
// offset from before the change decides, which gives 10:30.
test.each([
  ['America/Los_Angeles', '2024-03-10T02:30', '2024-03-10T10:30'],
  // Midnight itself is skipped: the day begins at 1:00.
  ['America/Havana', '2024-03-10T00:00', '2024-03-10T05:00'],
])('%s skips %s, which counts on to %s UTC', (zone, wallClock, instant) => {
  expect(fromWallClock(new Date(`${wallClock}Z`), zone)).toEqual(new Date(`${instant}Z`));
});

test("a missing zone is the device's own, also after a journey", () => {
  const summer = new Date('2024-07-01T12:00Z');
  const offsets = ['America/Los_Angeles', 'Asia/Kolkata'].map((zone) => {
    setTimeZone(zone);
    return offsetAt(summer, null);
  });
  // `getTimezoneOffset` counts the other way, 420 and -330 here, hence the turned signs.
  expect(offsets).toEqual([-420, 330]);
});
