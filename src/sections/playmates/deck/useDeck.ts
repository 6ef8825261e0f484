/*
 * Keeps the deck of one dog in state, fetches its pages as they fall due and sends likes and
 * passes to the server. Blocked owners are filtered out at each render and the due page is worked
 * out from what is left, so an answer that leaves too few dogs leads to the next request through
 * the effect. An answer takes its dog off at once, and a failure puts it back.
 */
import { useCallback, useEffect, useState } from 'react';
import { showError } from '@/data/client/useOneAtATime';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import {
  type KnownPlaymate,
  type Playmate,
  useDogsForPlaymates,
  useSwipeLeft,
  useSwipeRight,
} from '@/data/operations/dogs/playmates';
import { answered, answerFailed, askAgain, dealt, duePage, newDeck, pageFailed, withoutOwners } from './deck';

const PAGE_SIZE = 20;

export type OwnDog = NonNullable<CurrentUser['dogs']>[number];

export interface Match {
  dog: KnownPlaymate;
  yourDog: OwnDog;
}

interface DeckOptions {
  yourDog: OwnDog | undefined;
  position: { lat: number; lng: number } | undefined;
  blockedUsers: CurrentUser['blockedUsers'] | undefined;
  onMatch: (match: Match) => void;
}

/** The candidates for one of the user's dogs, and what liking and passing them does. */
export const useDeck = ({ yourDog, position, blockedUsers, onMatch }: DeckOptions) => {
  const { getDogs } = useDogsForPlaymates();
  const { swipeLeft } = useSwipeLeft();
  const { swipeRight } = useSwipeRight();
  const [stored, setDeck] = useState(() => newDeck(yourDog?.id));
  const dogId = yourDog?.id;
  // Setting state during the render makes React start it over before anything is shown, so the old
  // dog's candidates don't flash up. The new deck has the same id, which ends the loop.
  if (stored.dogId !== dogId) setDeck(newDeck(dogId));
  // This comes before `duePage`, so hidden dogs don't count: of 12 dogs with 3 blocked, 9 are left
  // and the next page is due.
  const deck = withoutOwners(stored, blockedUsers);
  const page = duePage(deck);

  useEffect(() => {
    if (!dogId || !position || !page) return;
    // The request is kept with its reply, so that `dealt` and `pageFailed` can drop one that comes
    // after a change of dog.
    const request = { dogId, page };
    const ask = async () => {
      try {
        const { data, error } = await getDogs({
          variables: { id: dogId, page, limit: PAGE_SIZE, withDistanceFrom: position },
        });
        // A reply without playmates takes the same way as a failed request; otherwise the deck
        // would never be marked as stuck.
        if (!data?.playmates) throw error ?? new Error('Something went wrong');
        const { playmates } = data;
        setDeck((current) => dealt(current, request, playmates));
      } catch (error) {
        setDeck((current) => pageFailed(current, request));
        await showError(error);
      }
    };
    void ask();
  }, [dogId, position, page, getDogs]);

  const answer = useCallback(
    async (playmate: Playmate, liked: boolean) => {
      if (!yourDog) return;
      setDeck((current) => answered(current, playmate.id));
      const variables = { id: yourDog.id, playmateId: playmate.id, withDistanceFrom: position };
      try {
        if (liked) {
          const { data } = await swipeRight({ variables });
          const { match, playmateDog } = data?.swipeRight ?? {};
          if (match && playmateDog) onMatch({ dog: playmateDog, yourDog });
        } else {
          await swipeLeft({ variables });
        }
      } catch (error) {
        // `yourDog` is the one the answer was given for, so a late failure leaves another dog's
        // deck alone.
        setDeck((current) => answerFailed(current, yourDog.id, playmate));
        await showError(error);
      }
    },
    [yourDog, position, swipeLeft, swipeRight, onMatch],
  );
  const onSwipeLeft = useCallback((playmate: Playmate) => void answer(playmate, false), [answer]);
  const onSwipeRight = useCallback((playmate: Playmate) => void answer(playmate, true), [answer]);

  return {
    deck,
    /** There is nothing to show yet. */
    loading: !deck.dogs.length && !!page,
    onSwipeLeft,
    onSwipeRight,
    // With the mark gone, `page` can turn from undefined into a number again, and that change runs
    // the effect.
    retry: () => setDeck(askAgain),
  };
};
