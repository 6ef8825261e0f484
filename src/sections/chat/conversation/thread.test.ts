/*
 * Checks the pure functions behind the message list by playing sequences of events and comparing a
 * one-line picture of the result. A `Step` turns one state into the next, so a row of the table
 * reads like a history: pages read, live messages, breaks, sends and their answers. After pages,
 * live messages and failures the steps also drop the settled records, which makes thread and
 * pending records change together.
 */
import {
  type ChatMessage,
  interrupted,
  type Thread,
  withMessage,
  withNewestPage,
  withOlderPage,
} from './thread';
import { type PendingMessage, shownPending, withoutSent, withoutSettled } from './unsent';

/**
 * `thread` is missing until a first page is read; the other steps that touch messages rely on it
 * being there.
 */
interface State {
  thread?: Thread;
  pending: readonly PendingMessage[];
  isLive: boolean;
}
type Step = (state: State) => State;

const ME = '1';

/** Two messages a second, so that ids decide between them. The viewer's own have a text, as in "7 Hello". */
const message = (text: string): ChatMessage => {
  // "7 Hello" gives id 7 from the viewer with the body "Hello"; a bare "7" gives id 7 from the
  // other member with an empty body.
  const [id = '', ...words] = text.split(' ');
  const from = { id: words.length ? ME : '2', nameAndInitial: null };
  // Ids 8 and 9 both fall on second 4, and 7 on second 3, so 9 comes before 8 by id and 8 before 7
  // by time.
  const createdAt = new Date(Math.floor(Number(id) / 2) * 1000).toISOString();
  const body = words.join(' ');
  return { id, createdAt, from, body, hasPhoto: false, photoUrls: [], likedBy: [], readAt: null, to: null };
};
/**
 * `null` says there was no message yet, so any may settle the record; `undefined` would mean it
 * was never sent, and nothing would fit.
 */
const newest = (thread?: Thread) => thread?.messages[0] ?? null;

const page =
  (...texts: string[]): Step =>
  (state) => {
    const thread = withNewestPage(state.thread, texts.map(message), state.isLive);
    return { ...state, thread, pending: withoutSettled(state.pending, thread.messages, ME) };
  };
const older =
  (anchor: string, ...texts: string[]): Step =>
  (state) => ({ ...state, thread: withOlderPage(state.thread!, message(anchor), texts.map(message)) });
/**
 * A message that arrives proves that updates are running, so pages read after it leave no doubt
 * behind.
 */
const live =
  (text: string): Step =>
  (state) => {
    const thread = withMessage(state.thread!, message(text));
    return { ...state, thread, isLive: true, pending: withoutSettled(state.pending, thread.messages, ME) };
  };
const cut: Step = (state) => ({ ...state, isLive: false, thread: interrupted(state.thread!) });

const write =
  (key: string, words: string): Step =>
  (state) => ({
    ...state,
    pending: [
      ...state.pending,
      {
        key,
        message: words,
        type: 'text',
        status: 'sending',
        startedAt: new Date(0),
        after: newest(state.thread),
        others: [],
      },
    ],
  });
/**
 * Settling follows at once, because the message may have arrived before the failure did. Then the
 * failed record never shows.
 */
const fail =
  (failed: string): Step =>
  (state) => {
    const pending = state.pending.map((record) =>
      record.key === failed ? { ...record, status: 'failed' as const } : record,
    );
    return { ...state, pending: withoutSettled(pending, state.thread!.messages, ME) };
  };
/**
 * The answer names the message, so the record goes by its key, and the id is noted in the
 * remaining records as not theirs.
 */
const answer =
  (key: string, text: string): Step =>
  (state) => ({
    ...state,
    thread: withMessage(state.thread!, message(text)),
    pending: withoutSent(state.pending, key, message(text).id),
  });

/** From the newest up, then what is being sent ("…") and what failed ("!"). */
const shown = ({ thread, pending }: State) => {
  const { messages = [], doubt } = thread ?? {};
  const records = shownPending(pending, messages, ME).map(
    ({ key, status }) => `${key}${status === 'failed' ? '!' : '…'}`,
  );
  // Without doubt the middle entry is `undefined`, and `filter` drops it before joining.
  return [...messages.map(({ id }) => id), doubt && '?', ...records].filter(Boolean).join(' ');
};

/**
 * The page leaves a doubt after 9, and the updates then begin with that same 9, so nothing was
 * missed and no "?" remains.
 */
const START = [page('9', '8', '7'), live('9')];

// Each row has a name, its steps and the expected picture. For example, after a break at 9, live
// 14 and 15 and the page 14, 13 don't reach down to 9: the messages newer than 13 stay, 9, 8 and 7
// go, and "15 14 13" is left.
test.each<[string, Step[], string]>([
  ['until live updates begin, something may be missing', [page('9', '8')], '9 8 ?'],
  ['they begin with what is known', START, '9 8 7'],
  ['they begin with something new, before which more may have come', [page('9'), live('11')], '11 9 ?'],
  [
    'a new message comes first, a changed one stays in its place',
    [...START, live('10'), live('8')],
    '10 9 8 7',
  ],
  ['one that comes late goes to its place by time', [page('9', '7'), live('9'), live('8')], '9 8 7'],
  ['one before those that are loaded goes nowhere', [...START, live('3')], '9 8 7'],
  ['older pages follow', [...START, older('7', '6', '5'), older('5', '4')], '9 8 7 6 5 4'],
  ['a page that repeats some', [...START, older('7', '7', '6')], '9 8 7 6'],

  [
    'what was missed is filled in',
    [...START, cut, live('12'), page('12', '11', '10', '9')],
    '12 11 10 9 8 7',
  ],
  ['nothing was missed, but some may have changed', [...START, cut, live('9')], '9 8 7 ?'],
  ['more was missed than a page holds', [...START, cut, live('14'), page('14', '13', '12')], '14 13 12'],
  [
    'more was missed, and another one came while the page was read',
    [...START, cut, live('14'), live('15'), page('14', '13')],
    '15 14 13',
  ],
  [
    'an older page of the list that was replaced',
    [...START, cut, live('14'), page('14', '13'), older('7', '6')],
    '14 13',
  ],

  [
    'two at once, of which one fails',
    [...START, write('a', 'Hi'), write('b', 'Ho'), fail('a')],
    '9 8 7 a! b…',
  ],
  ['an answer brings the message', [...START, write('a', 'Hi'), answer('a', '10 Hi')], '10 9 8 7'],
  [
    'the message is there before its answer',
    [...START, write('a', 'Hi'), live('10 Hi'), answer('a', '10 Hi')],
    '10 9 8 7',
  ],
  ['its answer got lost', [...START, write('a', 'Hi'), live('10 Hi'), fail('a')], '10 9 8 7'],
  [
    'its answer got lost before it came',
    [...START, write('a', 'Hi'), fail('a'), page('10 Hi', '9')],
    '10 9 8 7',
  ],
  [
    'one that was settled stays so when its message is out of sight',
    [...START, write('a', 'Hi'), fail('a'), live('10 Hi'), cut, live('30'), page('30', '29')],
    '30 29',
  ],
  [
    'the same words from long ago, loaded later, settle nothing',
    [...START, write('a', 'Hi'), fail('a'), older('7', '6 Hi')],
    '9 8 7 6 a!',
  ],
  [
    'the same words twice: one message settles one of them',
    [...START, write('a', 'Hi'), write('b', 'Hi'), fail('a'), live('10 Hi'), fail('b')],
    '10 9 8 7 b!',
  ],
  [
    'the same words twice: the answer tells whose message it is',
    [...START, write('a', 'Hi'), write('b', 'Hi'), live('10 Hi'), answer('b', '10 Hi'), fail('a')],
    '10 9 8 7 a!',
  ],
  ['the first ever', [page(), write('a', 'Hi'), fail('a'), page('1 Hi')], '1 ?'],
])('%s', (_, steps, expected) => {
  // The start has no thread and no live updates, so a row has to begin with a page.
  const end = steps.reduce<State>((state, step) => step(state), { pending: [], isLive: false });
  expect(shown(end)).toBe(expected);
});

test('an empty page is the end', () => {
  const thread = withNewestPage(undefined, [message('2'), message('1')], true);
  // The anchor must be the oldest loaded message, here 1; with another one the thread would come
  // back unchanged.
  const whole = withOlderPage(thread, message('1'), []);
  expect([whole, withNewestPage(undefined, [], true)]).toMatchObject([{ isWhole: true }, { isWhole: true }]);
  // The new list may have older ones.
  expect(withNewestPage(interrupted(whole), [message('9')], true)).toMatchObject({ isWhole: false });
});
