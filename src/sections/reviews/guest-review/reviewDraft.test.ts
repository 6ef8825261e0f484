/*
 * Runs the review draft against a small server in memory that holds one review, records the
 * requests it has carried out and can be told to fail the next one. A refused request changes
 * nothing, while a lost one does its work and then fails, so the phone and the server disagree.
 * The recorded list shows what went out, and in which order.
 */
import { createReviewDraft } from './reviewDraft';

/**
 * React Native's fetch rejects with this message when the connection fails. The tests count on the
 * draft looking for the result after it, while 'Refused' goes straight to the caller.
 */
const LOST = new TypeError('Network request failed');

/** A server with one visit; `lose` makes the next answer get lost after the work was done. */
const openServer = (known?: { id: string; comment?: string }) => {
  // Gets an entry only when the work is done, so a refused request leaves no trace here.
  const sent: object[] = [];
  let review: { id: string; stars?: number; comment?: string | null; submittedAt?: string } | undefined =
    known;
  let fault: 'lose' | 'refuse' | undefined;
  const answer = async (work: () => void) => {
    // The fault is read and cleared before the work, so it hits a single request and the next one
    // succeeds.
    const [happens, error] = [fault, fault === 'refuse' ? new Error('Refused') : LOST];
    fault = undefined;
    if (happens !== 'refuse') work();
    if (happens) throw error;
    return review!;
  };
  const draft = createReviewDraft(
    {
      // Doesn't pass through `answer`, so looking for a review neither fails nor uses up the
      // fault.
      find: async () => review,
      create: (stars) =>
        answer(() => {
          sent.push({ create: stars });
          review = { id: '7', stars };
        }),
      update: (answers) =>
        answer(() => {
          sent.push(answers);
          // Only the comment is kept in the review; stars and note show up in `sent` alone.
          review = { ...review!, comment: answers.comment };
        }),
      submit: () =>
        answer(() => {
          sent.push({ submit: true });
          review = { ...review!, submittedAt: '2027-03-10' };
        }),
    },
    known?.id,
    { comment: known?.comment },
  );
  return {
    draft,
    sent,
    happensNext: (next: typeof fault) => {
      fault = next;
    },
    changeElsewhere: (changes: object) => {
      // The id comes first so that an existing review keeps its own. Without one, this makes a
      // review that the draft hasn't heard of.
      review = { id: '7', ...review, ...changes };
    },
  };
};

test('stars that come quickly make one review and change it', async () => {
  const { draft, sent } = openServer();
  // Both calls are made before there is an id. The second waits for the first, finds id '7' by
  // then and so updates instead of creating.
  await Promise.all([draft.rate(4), draft.rate(5)]);
  expect(sent).toEqual([{ create: 4 }, { stars: 5 }]);
  expect(draft.getReviewId()).toBe('7');
});

test('a review whose answer got lost is found, one that was refused can be tried again', async () => {
  const { draft, sent, happensNext } = openServer();
  happensNext('refuse');
  await expect(draft.rate(3)).rejects.toThrow('Refused');
  happensNext('lose');
  // The create is carried out but its answer is lost. The draft then finds review '7', adopts it
  // and sends the stars once more, which is where `{ stars: 4 }` comes from.
  await draft.rate(4);
  expect(sent).toEqual([{ create: 4 }, { stars: 4 }]);
});

test('a review that was handed in on another phone stays as it is', async () => {
  const { draft, sent, changeElsewhere } = openServer();
  changeElsewhere({ submittedAt: '2027-03-10' });
  // The check for an earlier submission comes before any create or update, so nothing is recorded.
  await expect(draft.rate(1)).rejects.toThrow('You have already left the review');
  expect(sent).toEqual([]);
});

test('what the preview shows is on the server before the review is handed in', async () => {
  const { draft, sent, happensNext } = openServer({ id: '7', comment: 'Lovely' });
  happensNext('refuse');
  await draft.saveTexts({ comment: 'Lovely place' }).catch(() => undefined);
  happensNext('refuse');
  const texts = { comment: 'Lovely place', note: 'The latch is loose' };
  await expect(draft.submit(texts)).rejects.toThrow('Refused');
  expect(sent).toEqual([]);

  // A failed update leaves open what the server has, so the comment counts as unsaved and goes out
  // again together with the note, ahead of the submission.
  await draft.submit(texts);
  expect(sent).toEqual([texts, { submit: true }]);
});

test('nothing is handed in that the preview doesn’t show, though it reached the server', async () => {
  const { draft, sent, happensNext } = openServer({ id: '7', comment: 'Lovely' });
  happensNext('lose');
  await draft.saveTexts({ comment: 'Awful' }).catch(() => undefined);
  // 'Lovely' is what the phone knew at first, but the lost update made it forget that. The text is
  // therefore sent again and replaces 'Awful'.
  await draft.submit({ comment: 'Lovely' });
  expect(sent).toEqual([{ comment: 'Awful' }, { comment: 'Lovely' }, { submit: true }]);
});

test('what another phone has added is handed in as well', async () => {
  const { draft, sent, changeElsewhere } = openServer({ id: '7', comment: 'Lovely' });
  changeElsewhere({ comment: 'Lovely place', privateComment: 'Thanks', photos: [{ id: 'theirs' }] });
  // The comment equals the one this phone knows as saved and the note is undefined on both sides,
  // so no text is sent that would overwrite the other phone's.
  await draft.submit({ comment: 'Lovely', note: undefined });
  expect(sent).toEqual([{ submit: true }]);
});

test('a submission whose answer got lost has gone through', async () => {
  const { draft, happensNext } = openServer({ id: '7' });
  happensNext('lose');
  expect(await draft.submit()).toMatchObject({ submittedAt: '2027-03-10' });
});
