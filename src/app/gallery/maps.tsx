/*
 * Puts an address search and two maps on one scrolling page. A single place state joins them:
 * choosing an address and letting go of the first map's pin both write it, and the coordinate text
 * and the first map are drawn from it. The second map is given the starting point itself, so it
 * stays put whatever is chosen.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { LocationAutocomplete } from '@/ui/maps/LocationAutocomplete';
import { MapWithMarker } from '@/ui/maps/MapWithMarker';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';
import { BoldP, RegularP } from '@/ui/text/variants';

const SEATTLE = { latitude: 47.6532, longitude: -122.4057 };

/** The place search needs the local server. */
export const Page = () => {
  // Null at first; the search field is handed the ref to fill in, so code that reads it must allow
  // for null.
  const field = useRef<PlaceField>(null);
  // Either coordinate may be missing, hence the `?.` before `toFixed` below: a missing one leaves
  // its side of the comma blank. The first render reads "47.6532, -122.4057".
  const [place, setPlace] = useState<{ latitude?: number; longitude?: number }>(SEATTLE);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BoldP>LocationAutocomplete, with a button at its end</BoldP>
      <LocationAutocomplete
        autocompleteRef={field}
        setLocation={setPlace}
        placeholder="Search your address"
        rightButton={() => <Icons.PinIcon />}
      />
      <RegularP>
        {place.latitude?.toFixed(4)}, {place.longitude?.toFixed(4)}
      </RegularP>
      <BoldP>MapWithMarker with a draggable pin</BoldP>
      <MapWithMarker {...place} height={200} isRealPosition draggable onDraggEnd={setPlace} />
      <BoldP>MapWithMarker around a place</BoldP>
      <MapWithMarker {...SEATTLE} height={276} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
});
