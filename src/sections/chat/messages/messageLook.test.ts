/*
 * Checks how a message is grouped, dated and marked as liked in the light of the older one before
 * it, and which frame a photo gets. The cases of the table become short words, so that each row
 * can state its whole result.
 */
import { messageLook, photoSize } from './messageLook';

const MEMBER = '2';
const ME = '1';
const message = (fromId: string, createdAt: string | null, likedBy: string[] = []) => ({
  from: { id: fromId, nameAndInitial: null },
  createdAt,
  likedBy,
});

/**
 * Takes the message first and the older one second, as the rows do, and leaves out `isFromMember`.
 */
const look = (...[one, previous]: (ReturnType<typeof message> | undefined)[]) => {
  const { isGrouped, isFirstOfDay, isLiked } = messageLook(one!, previous, MEMBER, ME);
  return { isGrouped, isFirstOfDay, isLiked };
};

// A row holds a title, the message, the next older one and the expected words. Where the older one
// or its time is absent, the message counts as the first of its day.
test.each([
  ['the same minute', message(ME, '2026-03-10T12:00:59Z'), message(ME, '2026-03-10T12:00:01Z'), 'grouped'],
  // Calendar minutes count, not the time between.
  ['the next minute', message(ME, '2026-03-10T12:01:00Z'), message(ME, '2026-03-10T12:00:59Z'), ''],
  ['another author', message(ME, '2026-03-10T12:00:02Z'), message(MEMBER, '2026-03-10T12:00:01Z'), ''],
  ['another day', message(ME, '2026-03-11T00:00:00Z'), message(ME, '2026-03-10T23:59:59Z'), 'first'],
  ['the oldest', message(ME, '2026-03-10T12:00:00Z'), undefined, 'first'],
  ['after one without a time', message(ME, '2026-03-10T12:00:00Z'), message(ME, null), 'first'],
  ['theirs, which I like', message(MEMBER, null, [ME]), undefined, 'first liked'],
  ['mine, which they like', message(ME, null, [MEMBER]), undefined, 'first liked'],
  ['mine, which I like', message(ME, null, [ME]), undefined, 'first'],
])('%s', (_, one, previous, expected) => {
  const { isGrouped, isFirstOfDay, isLiked } = look(one, previous);
  // Flags that are false drop out, so a message with none of them gives ''.
  const words = [isGrouped && 'grouped', isFirstOfDay && 'first', isLiked && 'liked'];
  expect(words.filter(Boolean).join(' ')).toBe(expected);
});

// The square case fixes the boundary: equal sides count as upright.
test('an upright or square photo stands, any other lies', () => {
  expect(
    [
      [600, 900],
      [600, 600],
      [900, 600],
    ].map(([width = 0, height = 0]) => photoSize({ width, height })),
  ).toEqual([
    { width: 186, height: 303 },
    { width: 186, height: 303 },
    { width: 303, height: 186 },
  ]);
});
