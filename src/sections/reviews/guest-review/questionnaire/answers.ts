import type { ReviewAnswers } from '@/data/operations/reviews/guestReviews';
import { Recommendation } from '@/data/schema/enumerations';
import type { ReviewState } from '../reviewState';

type Answer = Recommendation | null | undefined;

const { Saw, Heard, SawAndHeard, Yes } = Recommendation;

export const isSeenOrHeard = (answer: Answer) => answer === Saw || answer === Heard || answer === SawAndHeard;

/** The two boxes that may be ticked together. */
const OTHER: Partial<Record<Recommendation, Recommendation>> = { [Saw]: Heard, [Heard]: Saw };

/** What an answer becomes when a box of "Saw", "Heard", "No" and "Not sure" is pressed. */
export const afterTap = (answer: Answer, box: Recommendation): Recommendation | null => {
  if (box === answer) return null;
  const other = OTHER[box];
  if (!other) return box;
  if (answer === SawAndHeard) return other;
  return answer === other ? SawAndHeard : box;
};

export const isTicked = (answer: Answer, box: Recommendation) =>
  answer === box || (answer === SawAndHeard && box in OTHER);

/** The answers that have a comment, and when they ask for it. */
const COMMENTED = [
  { answer: 'dogs', comment: 'dogsPresentComment', asks: isSeenOrHeard },
  { answer: 'animals', comment: 'domesticAnimalsPresentComment', asks: isSeenOrHeard },
  { answer: 'people', comment: 'peoplePresentComment', asks: isSeenOrHeard },
  { answer: 'dogsEncounters', comment: 'dogsEncountersComment', asks: (answer: Answer) => answer === Yes },
  {
    answer: 'peopleEncounters',
    comment: 'peopleEncountersComment',
    asks: (answer: Answer) => answer === Yes,
  },
] as const;

export type CommentKey = (typeof COMMENTED)[number]['comment'];

export const ANSWERS = [
  'fence',
  'clean',
  'dogs',
  'people',
  'animals',
  'dogsEncounters',
  'peopleEncounters',
] as const;

/**
 * What is sent of the questionnaire. An answer that was never given is left out. The wizard doesn't know the comments
 * that the server has, so one goes out only when its text was changed, or when a changed answer no longer asks for it.
 */
export const questionnaireChanges = (live: Partial<ReviewState>, saved: ReviewAnswers): ReviewAnswers => {
  const given = ANSWERS.flatMap((name) => (live[name] === undefined ? [] : [[name, live[name]]]));
  const comments = COMMENTED.flatMap(({ answer, comment, asks }) => {
    if (asks(live[answer])) {
      const isChanged = (live[comment] ?? '') !== (saved[comment] ?? '');
      return isChanged ? [[comment, live[comment]]] : [];
    }
    return (live[answer] ?? null) === (saved[answer] ?? null) ? [] : [[comment, null]];
  });
  return Object.fromEntries([...given, ...comments]) as ReviewAnswers;
};
