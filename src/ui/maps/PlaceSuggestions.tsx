/*
 * Lists suggested places as buttons and hands the pressed one to its caller. It keeps no state:
 * the caller decides when it is shown and takes it away after a choice.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Palette } from '@/palette';
import type { PlaceSuggestion } from '@/platform/places';
import { RegularP } from '../text/variants';

interface PlaceSuggestionsProps {
  places: readonly PlaceSuggestion[];
  /**
   * Gets the whole suggestion, since its `place_id` is needed to ask for details.
   */
  onChoose: (place: PlaceSuggestion) => void;
}

/** Lies under its field, over what follows. */
export const PlaceSuggestions = ({ places, onChoose }: PlaceSuggestionsProps) => (
  <View role="group" aria-label="Suggestions" style={styles.list}>
    {places.map((place, index) => (
      <TouchableOpacity
        key={place.place_id}
        accessibilityRole="button"
        onPress={() => onChoose(place)}
        style={[styles.place, index > 0 && styles.further]}
      >
        <RegularP numberOfLines={1}>{place.description}</RegularP>
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * `top: '100%'` starts the list at the lower edge of its parent, which must therefore end where
 * the field does. Only rows after the first have a line above them, so three places show two
 * lines.
 */
const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    marginTop: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  place: { justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  further: { borderTopWidth: 1, borderColor: Palette.fogGray },
});
