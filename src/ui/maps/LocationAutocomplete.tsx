import type { ReactElement, RefObject } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import type { AddressComponent, PlaceSuggestion } from '@/platform/places';
import { InputClearButton } from '../buttons/InputClearButton';
import { TextInput } from '../fields/TextInput';
import { Fonts } from '../text/fonts';
import { PlaceSuggestions } from './PlaceSuggestions';
import { useFocusWithin } from './useFocusWithin';
import { type PlaceField, usePlaceSearch } from './usePlaceSearch';

export interface ChosenPlace {
  /** The text that it put into the field. Another one may be typed over it since. */
  text: string;
  latitude?: number;
  longitude?: number;
  components?: readonly AddressComponent[];
}

interface LocationAutocompleteProps {
  autocompleteRef: RefObject<PlaceField | null>;
  /** Gets the chosen place; one without details has no coordinates. */
  setLocation: (place: ChosenPlace) => void;
  /** A place was chosen. Its details, for `setLocation`, take a while. */
  onChoose?: () => void;
  /** The text no longer is that of a chosen place. */
  onType?: () => void;
  /** Asks for the parts of the address too. */
  withAddress?: boolean;
  rightButton?: (isInUse: boolean) => ReactElement | false;
  placeholder?: string;
  startText?: string;
  onFocus?: () => void;
}

const isAndroid = os === 'android';
const START = { start: 0, end: 0 };

/** An address field that suggests places. */
export const LocationAutocomplete = ({
  autocompleteRef,
  setLocation,
  onChoose,
  onType,
  withAddress,
  rightButton,
  placeholder,
  startText,
  onFocus,
}: LocationAutocompleteProps) => {
  const [focusWithin, focus] = useFocusWithin();
  const { text, changeText, suggestions, choose } = usePlaceSearch(
    autocompleteRef,
    ({ description }, details) => {
      const location = details?.geometry.location;
      setLocation({
        text: description,
        latitude: location?.lat,
        longitude: location?.lng,
        components: details?.address_components,
      });
    },
    startText,
    withAddress ? 'geometry,address_components' : undefined,
  );

  const chooseAndLeave = (place: PlaceSuggestion) => {
    Keyboard.dismiss();
    onChoose?.();
    void choose(place);
  };

  return (
    <View
      style={styles.place}
      onFocus={() => {
        focus.onFocus();
        onFocus?.();
      }}
      onBlur={focus.onBlur}
    >
      <View style={styles.field}>
        <TextInput
          value={text}
          onChangeText={(typed) => {
            changeText(typed);
            onType?.();
          }}
          placeholder={placeholder}
          placeholderTextColor={Palette.mediumGray}
          autoCorrect={false}
          clearButtonMode="never"
          // Android leaves a long address at its end.
          selection={isAndroid && !focusWithin ? START : undefined}
          style={styles.input}
        />
        {!!text && <InputClearButton autocompleteRef={autocompleteRef} setText={() => onType?.()} />}
        {rightButton?.(focusWithin)}
      </View>
      {focusWithin && suggestions.length > 0 && (
        <PlaceSuggestions places={suggestions} onChoose={chooseAndLeave} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // Its suggestions lie over what follows.
  place: { zIndex: 1, width: '100%' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: isAndroid ? undefined : 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  input: {
    flex: 1,
    height: isAndroid ? undefined : '100%',
    margin: 0,
    paddingHorizontal: 0,
    paddingVertical: isAndroid ? 11 : 0,
    color: Palette.darkGray,
    fontFamily: Fonts.Regular,
    fontSize: 16,
    lineHeight: isAndroid ? 24 : undefined,
  },
});
