/*
 * Puts the playmates deck together: the user's dogs and the position feed `useDeck`, whose cards
 * are drawn here and whose swipes go back to it. Matches come from swipes and from a link, and
 * wait in one queue whose first entry the sheet shows. The sheet has to be hidden before its match
 * leaves the queue and before another screen opens. Until user, position and deck are there,
 * `body` decides between loader, failure and cards.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlaymatesParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { handled } from '@/data/client/handled';
import { useGetUser } from '@/data/operations/people/currentUser';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { useOwnerActions } from '../profile/useOwnerActions';
import { cardKey } from './deck';
import { HeaderWithDogSelector } from './HeaderWithDogSelector';
import { MatchModal } from './MatchModal';
import { PlaymatesDogItem } from './PlaymatesDogItem';
import { PlaymatesEmptyComponent } from './PlaymatesEmptyComponent';
import { type Match, useDeck } from './useDeck';
import { useLinkedMatch } from './useLinkedMatch';
import { usePosition } from './usePosition';
import { useYourDog } from './useYourDog';

/** Beneath the top one the next cards lie ready. */
const DRAWN_CARDS = 10;

/** Dogs nearby, to like or to pass for one of the user's own. */
export const PlaymatesMatchingScreen = ({
  route,
  navigation,
}: GuestScreenProps<'PlaymatesMatching', PlaymatesParams>) => {
  const { user, loading: loadingUser, refetch } = useGetUser();
  const dogs = user?.dogs ?? [];
  // The route can name a dog as well, and the picker changes it through `chooseDog`.
  const { yourDog, chooseDog } = useYourDog(dogs, route.params);
  const { position, loading: loadingPosition, lookAgain } = usePosition();
  // Each has its sheet, one after the other.
  const [matches, setMatches] = useState<readonly Match[]>([]);
  // Hides the sheet while its match is still in the queue, so the pictures stay until it is gone.
  const [isLeavingMatch, setIsLeavingMatch] = useState(false);
  const [match] = matches;
  const isFocused = useIsFocused();
  const { showModal } = useShowModal();
  // `openChat` is held back for the match sheet, which must close first; the other actions go to
  // the cards.
  const { openChat, ...actions } = useOwnerActions();
  const { afterHide, onModalHide } = useAfterHide();

  // Adds to the end, so a match made while another is shown waits its turn. The stable function
  // spares `useDeck` a new callback on each render.
  const onMatch = useCallback((made: Match) => setMatches((earlier) => [...earlier, made]), []);
  const { deck, loading, onSwipeLeft, onSwipeRight, retry } = useDeck({
    yourDog,
    position,
    blockedUsers: user?.blockedUsers,
    onMatch,
  });
  const loadingMatch = useLinkedMatch(route.params, !!yourDog, (dog) => yourDog && onMatch({ dog, yourDog }));

  useWaitAfter(deck.dogs[0]?.id);
  // False while the user is missing, so a slow or failed load doesn't send anybody to the start
  // page.
  const hasNoDog = !!user && !dogs.length;
  useEffect(() => {
    // Replaces this screen, so going back doesn't lead to a deck without a dog.
    if (hasNoDog) navigation.replace('PlaymatesStart');
  }, [hasNoDog, navigation]);

  // Closes the sheet and goes on once it has hidden: the first match is dropped, the next may
  // show, then `next` runs. With two matches waiting, "Keep swiping" hides the first and then
  // brings up the second.
  const leaveMatch = (next?: () => void) => {
    afterHide(() => {
      setMatches(([, ...later]) => later);
      setIsLeavingMatch(false);
      next?.();
    });
    setIsLeavingMatch(true);
  };

  const body = () => {
    // Loading is asked first, since a user or position that is still on its way would look like a
    // failure below. Without a dog the loader stays until the start page takes over.
    if (loadingUser || loadingPosition || loadingMatch || hasNoDog) return <Loader />;
    if (!user) {
      return (
        <LoadFailure text="Your dogs couldn’t be loaded." onRetryPress={() => void handled(refetch())} />
      );
    }
    if (!position) {
      return <LoadFailure text="We couldn’t find out where you are." onRetryPress={lookAgain} />;
    }
    if (loading) return <Loader />;
    // The first dog is the top card. The list is reversed after the index is taken, because what
    // is drawn last lies on top: of three dogs, the third is drawn first and the first one last.
    if (deck.dogs.length) {
      return (
        <View style={styles.cards}>
          {deck.dogs
            .slice(0, DRAWN_CARDS)
            .map((dog, index) => (
              <PlaymatesDogItem
                key={cardKey(deck, dog)}
                dog={dog}
                isTop={!index}
                onSwipeLeft={onSwipeLeft}
                onSwipeRight={onSwipeRight}
                {...actions}
              />
            ))
            .reverse()}
        </View>
      );
    }
    // Comes after the cards, so a failed load doesn't take away those that are still there to
    // answer.
    if (deck.isStuck) return <LoadFailure text="Playmates couldn’t be loaded." onRetryPress={retry} />;
    return <PlaymatesEmptyComponent totalCount={deck.totalCount} />;
  };

  return (
    <View style={styles.screen}>
      <HeaderWithDogSelector
        dogs={dogs}
        currentDog={yourDog}
        openDogsModal={() => showModal({ name: ModalsName.PickerDogs, params: { dogs, onPress: chooseDog } })}
      />
      {body()}
      <MatchModal
        // It would lie over any other screen.
        present={!isLeavingMatch && isFocused}
        onClose={() => leaveMatch()}
        onModalHide={onModalHide}
        dog={match?.dog}
        yourDog={match?.yourDog}
        openChat={(ownerId) => leaveMatch(() => openChat(ownerId))}
        showDogsProfile={() => {
          // The handler keeps the match of this render, so the profile still gets the right dog
          // after the queue has moved on.
          if (match) leaveMatch(() => navigation.navigate('DogProfile', { dog: match.dog }));
        }}
      />
    </View>
  );
};

/**
 * The header keeps its own height and the cards fill the rest; being absolutely placed, they need
 * this box to give them their size.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  // A card that flies out would widen a browser's page.
  cards: { flex: 1, overflow: 'hidden' },
});
