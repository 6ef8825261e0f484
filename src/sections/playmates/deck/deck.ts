import type { Playmate, PlaymatesPage } from '@/data/operations/dogs/playmates';

/** Candidates for one of the user's dogs, as the server deals them page by page. */
export interface Deck {
  dogId: string | undefined;
  /** Those that are still to be answered; the first one lies on top. */
  dogs: readonly Playmate[];
  /** The ids of all that were dealt. */
  dealtIds: readonly string[];
  /** The ids of those that came up again, once for each time. */
  returnedIds: readonly string[];
  /** The last page that was dealt; 0 before the first one. */
  page: number;
  totalPages: number;
  totalCount: number;
  /** The next page failed. The next answer, or the user, asks again. */
  isStuck: boolean;
}

/** With fewer dogs than this the next page is due. */
const FEW = 10;

/** For another of the user's dogs everything starts over. */
export const newDeck = (dogId: string | undefined): Deck => ({
  dogId,
  dogs: [],
  dealtIds: [],
  returnedIds: [],
  page: 0,
  totalPages: 1,
  totalCount: 0,
  isStuck: false,
});

/** The page to ask for now, if any. */
export const duePage = ({ dogs, page, totalPages, isStuck }: Deck) =>
  !isStuck && dogs.length < FEW && page < totalPages ? page + 1 : undefined;

interface Request {
  dogId: string;
  page: number;
}

const isAwaited = (deck: Deck, { dogId, page }: Request) => deck.dogId === dogId && deck.page + 1 === page;

/** A page has come. What was asked for another dog is dropped, and nobody is dealt twice. */
export const dealt = (deck: Deck, request: Request, { collection, metadata }: PlaymatesPage): Deck => {
  if (!isAwaited(deck, request)) return deck;
  const added = collection.filter(({ id }) => !deck.dealtIds.includes(id));
  return {
    ...deck,
    dogs: [...deck.dogs, ...added],
    dealtIds: [...deck.dealtIds, ...added.map(({ id }) => id)],
    page: request.page,
    totalPages: metadata.totalPages,
    totalCount: metadata.totalCount,
    isStuck: false,
  };
};

export const pageFailed = (deck: Deck, request: Request): Deck =>
  isAwaited(deck, request) ? { ...deck, isStuck: true } : deck;

export const askAgain = (deck: Deck): Deck => ({ ...deck, isStuck: false });

/** The user has liked or passed a dog. */
export const answered = (deck: Deck, playmateId: string): Deck => ({
  ...askAgain(deck),
  dogs: deck.dogs.filter(({ id }) => id !== playmateId),
});

/** The server didn't take an answer: that dog comes up again, as the last one. */
export const answerFailed = (deck: Deck, dogId: string, playmate: Playmate): Deck =>
  deck.dogId === dogId && !deck.dogs.some(({ id }) => id === playmate.id)
    ? { ...deck, dogs: [...deck.dogs, playmate], returnedIds: [...deck.returnedIds, playmate.id] }
    : deck;

/** A dog that comes up again has a new card: the last one has flown away. */
export const cardKey = ({ returnedIds }: Deck, { id }: Playmate) =>
  `${id} ${returnedIds.filter((returned) => returned === id).length}`;

/** Pages know nothing of those whom the user has blocked since. */
export const withoutOwners = (deck: Deck, blocked: readonly { id: string }[] | null | undefined): Deck => {
  const isBlocked = ({ owner }: Playmate) => blocked?.some(({ id }) => id === owner?.id) ?? false;
  return deck.dogs.some(isBlocked) ? { ...deck, dogs: deck.dogs.filter((dog) => !isBlocked(dog)) } : deck;
};
