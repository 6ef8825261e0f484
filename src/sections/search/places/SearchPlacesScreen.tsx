/*
 * Suggests places for what is typed and gives the chosen one back through the callbacks in its
 * route params. Text and suggestions come from `usePlaceSearch`; a press on a suggestion runs
 * `choose`, whose callback passes on the name and the point and then leaves. The current location
 * only fills the field, so the guest stays here and can still choose. The close button leaves
 * without handing over a place.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { trackBackEndEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { PlaceSuggestion } from '@/platform/places';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { InputClearButton } from '@/ui/buttons/InputClearButton';
import { Loader } from '@/ui/feedback/Loader';
import { TextInput, type TextInputHandle } from '@/ui/fields/TextInput';
import { Row } from '@/ui/layout/Row';
import { useFocusWithin } from '@/ui/maps/useFocusWithin';
import { usePlaceSearch } from '@/ui/maps/usePlaceSearch';
import { Fonts } from '@/ui/text/fonts';
import { MediumP } from '@/ui/text/variants';
import { SearchRow } from './SearchRow';

/** The screen has come in by then, and the keyboard doesn't hold it up. */
const FOCUS_DELAY = 500;

/** Picks the place to search around, for the quick search of the header. */
export const SearchPlacesScreen = ({ navigation, route: { params } }: GuestScreenProps<'SearchPlaces'>) => {
  // Lent by the quick search sheet, whose state these functions change. The ref is shared as well:
  // the sheet reads the field's text through it when an address is found.
  const { address, autocompleteRef, setAddress, setCurrentLocation, setLocation, setFocusSearch } = params;
  const input = useRef<TextInputHandle>(null);
  const [isFocused, focus] = useFocusWithin();

  // Going back alone would show the search with the sheet still hidden; `setFocusSearch` presents
  // it again.
  const leave = () => {
    navigation.goBack();
    setFocusSearch(true);
  };

  const { text, changeText, suggestions, choose } = usePlaceSearch(
    autocompleteRef,
    ({ description }, details) => {
      // The name goes first, because the sheet adds the point to the place it already holds.
      // Without details the point is undefined, and the sheet then drops the name again.
      setAddress(description);
      setLocation(details?.geometry.location);
      leave();
      trackGuestEvent(TrackEvent.SearchLoaction);
      trackBackEndEvent('search_location_success', JSON.stringify({ address: description }));
    },
    address,
  );

  // Runs once. Leaving within the half second clears the timer, so a screen that is gone doesn't
  // ask for the keyboard.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  /** Where a place lies, and where the guest is, can take seconds to find. */
  const [isFinding, setIsFinding] = useState(false);
  // Serves both waits, for the point of a suggestion and for the guest's address. The suggestions
  // stay visible below the loader.
  const showUntil = async (found: Promise<void>) => {
    setIsFinding(true);
    await found;
    setIsFinding(false);
  };

  // The list lets a tap through while the keyboard is up, so one press is enough to pick, but the
  // keyboard then has to be dismissed here.
  const pick = (place: PlaceSuggestion) => {
    Keyboard.dismiss();
    void showUntil(choose(place));
  };

  return (
    <View style={styles.screen}>
      <Row self="stretch" style={styles.top}>
        <CloseOutlineButton iconSize={20} onPress={leave} />
        <View style={styles.field}>
          <Icons.SearchIcon />
          <TextInput
            ref={input}
            aria-label="Search location"
            value={text}
            onChangeText={changeText}
            placeholder="Search location"
            placeholderTextColor={Palette.mediumGray}
            autoCorrect={false}
            clearButtonMode="never"
            style={styles.input}
            {...focus}
          />
          {isFocused && !!text && (
            <InputClearButton autocompleteRef={autocompleteRef} setText={() => undefined} />
          )}
        </View>
      </Row>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.places}>
        <Row self="stretch" onPress={() => void showUntil(setCurrentLocation())} style={styles.current}>
          <Icons.PositionIcon />
          <MediumP margin={{ left: 12 }}>Current location</MediumP>
        </Row>
        {isFinding && <Loader />}
        {suggestions.map((place) => (
          <SearchRow key={place.place_id} place={place} onPress={() => pick(place)} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * `paddingVertical: 0` removes the padding Android gives a text input by default, which would take
 * room from the text in a field 44 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  top: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  input: {
    flex: 1,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: 8,
    color: Palette.darkGray,
    fontFamily: Fonts.Regular,
    fontSize: 16,
  },
  places: { paddingTop: 8, paddingHorizontal: 16 },
  current: { paddingLeft: 10, paddingVertical: 8 },
});
