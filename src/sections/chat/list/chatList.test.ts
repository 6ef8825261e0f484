/*
 * Checks the functions behind the conversation list without rendering anything. Lists are written
 * as short texts such as "a9 b8", turned into rows, merged, and turned back into text for the
 * comparison. The tables after that cover whom a conversation is with, how old its last message
 * reads, and how the day and time of a visit are worded at the spot.
 */
import type { LiveChat } from '@/data/operations/chat/chatLive';
import { dayjs } from '@/data/rules/dayjs';
import {
  chatDateFormatter,
  chatReservationDateTimeFormatter,
  chatReservationTimeFormatter,
} from '../chatDates';
import {
  type ChatChannel,
  type ChatListEntry,
  entriesOf,
  withChanged,
  withFirstPage,
  withNew,
  withNextPage,
} from './chatEntries';
import { lastMessageTimePassed, nextLook } from './lastMessageTimePassed';

const ME = '1';
/**
 * Minutes count from the start of 1970, so at(5) is 1970-01-01T00:05:00.000Z. Only the order of
 * the times matters to the merging.
 */
const at = (minute: number) => new Date(minute * 60_000).toISOString();

/** "b5" is the conversation "b" with a last message of minute 5. */
const row = (text: string, unread = 0): ChatListEntry => ({
  sid: text.charAt(0),
  chat_member_id: '2',
  lastMessage: { body: text, hasPhoto: false, dateCreated: at(Number(text.slice(1))) },
  unreadMessagesCount: unread,
});
const rows = (texts: string) => texts.split(' ').map((text) => row(text));
/**
 * Marked unread whoever wrote it, so a row without "!" for my own message shows that the sender's
 * id decided.
 */
const live = (text: string, fromId = '2') =>
  ({
    sid: text.charAt(0),
    hasUnreadMessage: true,
    lastMessage: { body: text, createdAt: at(Number(text.slice(1))), hasPhoto: false, from: { id: fromId } },
  }) as LiveChat;
/**
 * Adds one "!" per unread message, so "c10! a9 b8" checks order, text and unread count at once.
 */
const shown = (list: readonly ChatListEntry[]) =>
  list
    .map(({ lastMessage, unreadMessagesCount }) => lastMessage?.body + '!'.repeat(unreadMessagesCount))
    .join(' ');

// Take the messages that came meanwhile: x isn't on the page and 20 is newer than the page's
// first, 9; b19 is newer than the page's b8. Both stay on top, and a9 follows from the page.
test.each([
  [
    'a newer message brings its conversation to the top',
    withChanged(rows('a9 b8 c7'), live('c10'), ME),
    'c10! a9 b8',
  ],
  ['one that isn’t newer leaves it in its place', withChanged(rows('a9 b8 c7'), live('c9'), ME), 'a9 b8 c9!'],
  ['what I wrote I have read', withChanged([row('a9'), row('b8', 1)], live('b10', ME), ME), 'b10 a9'],
  ['news from before the list was read', withChanged(rows('a9 b8'), live('b7'), ME), 'a9 b8'],
  ['the next page repeats one', withNextPage(rows('a9 b8'), rows('b8 c7')), 'a9 b8 c7'],
  ['the first page is read again', withFirstPage(rows('a9 b8 c7'), rows('c12 d11 a9')), 'c12 d11 a9 b8'],
  ['…and holds none that is listed', withFirstPage(rows('a9 b8'), rows('d12 e11')), 'd12 e11'],
  ['…while messages came', withFirstPage(rows('x20 b19 a9'), rows('a9 b8')), 'x20 b19 a9'],
  ['a new conversation', withNew(rows('a9'), row('b10', 1)), 'b10! a9'],
  ['…in which somebody wrote again meanwhile', withNew(rows('b11 a9'), row('b10', 1)), 'b11 a9'],
])('%s', (_, list, expected) => expect(shown(list)).toBe(expected));

// The interlocutor is 8 in each case, so the answer 7 proves that the attributes go first; 8
// counts only when they are null. My own id is skipped wherever it stands.
test.each([
  [{ users_ids: ['1', '7'], spots_ids: ['3'] }, '7', '3'],
  [{ users: ['7', '1'] }, '7', undefined],
  [null, '8', undefined],
])('a conversation with the attributes %j is with %s', (attributes, memberId, spotId) => {
  const channel = { sid: 'CH1', attributes, interlocutor: { id: '8' } } as ChatChannel;
  const [entry] = entriesOf([channel], ME, () => undefined);
  expect(entry).toMatchObject({ chat_member_id: memberId, spot_id: spotId });
});

const NOW = dayjs('2026-03-10T12:00:00Z');
const ago = (amount: number, unit: 'second' | 'minute' | 'hour' | 'day') =>
  NOW.subtract(amount, unit).toISOString();

// The cases sit on the edges, where rounding down shows: 23 hours and 59 minutes is still 23h. A
// time 3 seconds ahead gives a negative difference and reads as Now.
test.each([
  [NOW.add(3, 'second').toISOString(), 'Now', 60_000],
  [ago(59, 'second'), 'Now', 60_000],
  [ago(58, 'minute'), '58m', 60_000],
  [ago(59, 'minute'), '59m', 1_800_000],
  [ago(60, 'minute'), '1h', 1_800_000],
  [ago(23 * 60 + 59, 'minute'), '23h', undefined],
  [ago(24, 'hour'), '1d', undefined],
  [ago(6 * 24 + 23, 'hour'), '6d', undefined],
  [ago(7, 'day'), '03/03/26', undefined],
])('a message of %s is %s old, and is looked at again after %s ms', (time, age, pause) => {
  // The labels must not follow the zone of the device, so they are checked away from UTC.
  setTimeZone('Asia/Kolkata');
  expect([lastMessageTimePassed(time, NOW), nextLook(time, NOW)]).toEqual([age, pause]);
  setTimeZone('UTC');
});

describe('on March 10 on this device', () => {
  // The formatter is called without a present time, so the clock itself is set.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  // Both moments are placed in the spot's calendar: at noon UTC it is 01:00 on March 11 in
  // Auckland, and the visit at 12:30 UTC falls on that same day.
  test.each([
    ['2026-03-09T23:00:00Z', 'UTC', 'Yesterday'],
    // The calendar at the spot counts.
    ['2026-03-10T23:00:00Z', 'Asia/Kolkata', 'Tomorrow'],
    ['2026-03-11T05:00:00Z', 'America/Los_Angeles', 'Today'],
    ['2026-03-10T12:30:00Z', 'Pacific/Auckland', 'Today'],
    ['2026-03-12T12:00:00Z', 'UTC', 'Thursday, March 12'],
  ])('%s in %s is %s', (date, zone, day) => expect(chatDateFormatter(date, zone)).toBe(day));

  test('a visit shows its time at the spot', () => {
    // Los Angeles is seven hours behind UTC on this date, so 17:30 becomes 10:30, and a length of
    // 1.5 hours ends it at 12:00.
    const visit = {
      date: '2026-03-12T17:30:00Z',
      length: 1.5,
      spot: { timezone: 'America/Los_Angeles' },
    };
    expect(chatReservationTimeFormatter(visit)).toBe('10:30 am - 12:00 pm');
    expect(chatReservationDateTimeFormatter(visit, true)).toBe('Mar 12, 10:30 am - 12:00 pm');
  });
});
