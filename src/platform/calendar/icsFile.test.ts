/*
 * Builds a file from one event and looks for four of its lines, in whatever order they come.
 */
import { icsFile } from './icsFile';

test('writes times in UTC and escapes what has a meaning in the format', () => {
  // 10:30 at eight hours behind UTC becomes 18:30, written 183000Z.
  const lines = icsFile({
    title: 'Visit, with Rex; and Bo',
    startDate: '2026-03-08T10:30:00-08:00',
    endDate: '2026-03-08T12:00:00-08:00',
    notes: 'Gate code 12\\34\nRing the bell',
  }).split('\r\n');
  expect(lines).toEqual(
    expect.arrayContaining([
      'DTSTART:20260308T183000Z',
      'DTEND:20260308T200000Z',
      'SUMMARY:Visit\\, with Rex\\; and Bo',
      'DESCRIPTION:Gate code 12\\\\34\\nRing the bell',
    ]),
  );
});
