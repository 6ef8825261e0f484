/*
 * Runs the deck functions on small made-up decks and checks, case by case, which dogs are left, in
 * which order, and which page is due. Most cases start from two shared decks: `full` holds dogs 1
 * to 12 of page 1, and `low` is the same deck after three answers. Sharing them works because the
 * deck functions return a new deck or the same one and never change the one they get.
 */
import type { Playmate, PlaymatesPage } from '@/data/operations/dogs/playmates';
import {
  answered,
  answerFailed,
  askAgain,
  type Deck,
  dealt,
  duePage,
  newDeck,
  pageFailed,
  withoutOwners,
} from './deck';

const playmate = (id: string) => ({ id, owner: { id: `owner of ${id}` } }) as Playmate;

/**
 * With three pages by default, there is still one to ask for after the second.
 */
const pageOf = (ids: string[], totalPages = 3) =>
  ({ collection: ids.map(playmate), metadata: { totalPages, totalCount: 45 } }) as PlaymatesPage;

/**
 * Both ends count: `ids(3, 12)` gives ten ids.
 */
const ids = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

const first = { dogId: 'Biscuit', page: 1 };
const second = { dogId: 'Biscuit', page: 2 };
const full = dealt(newDeck('Biscuit'), first, pageOf(ids(1, 12)));
/**
 * `reduce` also passes an index and the array, which `answered` ignores.
 */
const afterAnswers = (deck: Deck, ...answers: string[]) => answers.reduce(answered, deck);
const low = afterAnswers(full, '1', '2', '3');

// In "a failed like", dog 2 goes behind 4 to 12. That makes ten, which is not fewer than ten, so
// no page is due. In "its last page" only nine are left, but page 2 of 2 has come.
test.each<[string, Deck, string[], number | undefined]>([
  ['a new one', newDeck('Biscuit'), [], 1],
  ['its first page', full, ids(1, 12), undefined],
  ['a page for another dog', dealt(newDeck('Mochi'), first, pageOf(['1'])), [], 1],
  ['a page that came twice', dealt(full, first, pageOf(['13'])), ids(1, 12), undefined],
  ['ten left', afterAnswers(full, '1', '2'), ids(3, 12), undefined],
  ['nine left', low, ids(4, 12), 2],
  ['a second page with known dogs', dealt(low, second, pageOf(['1', '12', '13'])), ids(4, 13), undefined],
  ['its last page', afterAnswers(dealt(low, second, pageOf(['13'], 2)), '4'), ids(5, 13), undefined],
  ['nobody nearby', dealt(newDeck('Biscuit'), first, pageOf([], 0)), [], undefined],
  ['a failed page', pageFailed(low, second), ids(4, 12), undefined],
  ['a failed page, then an answer', answered(pageFailed(low, second), '4'), ids(5, 12), 2],
  ['a failed page, then a press on "Try again"', askAgain(pageFailed(low, second)), ids(4, 12), 2],
  ['a failed page of another dog', pageFailed(newDeck('Mochi'), first), [], 1],
  ['a like of another dog than the first', answered(full, '5'), [...ids(1, 4), ...ids(6, 12)], undefined],
  ['a failed like', answerFailed(low, 'Biscuit', playmate('2')), [...ids(4, 12), '2'], undefined],
  ['a failed like for another dog', answerFailed(newDeck('Mochi'), 'Biscuit', playmate('2')), [], 1],
  ['a failed like of a dog dealt again', answerFailed(full, 'Biscuit', playmate('2')), ids(1, 12), undefined],
  ['a blocked owner', withoutOwners(full, [{ id: 'owner of 1' }]), ids(2, 12), undefined],
])('a deck after %s', (_, deck, left, due) => {
  expect(deck.dogs.map(({ id }) => id)).toEqual(left);
  expect(duePage(deck)).toBe(due);
});
