/*
 * Draws the address search and, once there is a point, a map with a draggable pin. It keeps no
 * state: choosing, typing, locating and dragging are passed on to the address object, whose
 * `point` decides whether the map shows. Typing calls `forget`, so that a chosen place doesn't
 * outlive a change to its text.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { IconButton } from '@/ui/buttons/IconButton';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { LocationAutocomplete } from '@/ui/maps/LocationAutocomplete';
import { MapWithMarker } from '@/ui/maps/MapWithMarker';
import { RegularP } from '@/ui/text/variants';
import type { SpotAddress } from './useAddress';

interface AddressSectionProps {
  address: SpotAddress;
  /**
   * Puts the error below the field; the form decides when.
   */
  missing: boolean;
  onFocus: () => void;
}

export const AddressSection = ({ address, missing, onFocus }: AddressSectionProps) => (
  <View style={styles.section}>
    <View style={styles.search}>
      <FieldLabel>Street address</FieldLabel>
      <LocationAutocomplete
        autocompleteRef={address.field}
        startText={address.startText}
        placeholder="Search your address..."
        withAddress
        onFocus={onFocus}
        onChoose={address.beginLookUp}
        onType={address.forget}
        setLocation={address.choosePlace}
        rightButton={(isInUse) =>
          isInUse && (
            <IconButton aria-label="My position" onPress={address.findMe}>
              <Icons.PositionIcon size={24} />
            </IconButton>
          )
        }
      />
      <FieldErrorStatus text={missing ? 'Exact address is required' : undefined} />
    </View>
    {address.point && (
      <>
        <RegularP>Search or drag the pin to locate your spot</RegularP>
        <MapWithMarker
          {...address.point}
          height={200}
          isRealPosition
          draggable
          onDraggEnd={address.dropPin}
        />
      </>
    )}
  </View>
);

/**
 * Two levels are needed: the one on search counts among this section's children, the one on
 * section among the form's, where later questions could otherwise cover a long list.
 */
const styles = StyleSheet.create({
  // The suggestions lie over the map.
  section: { zIndex: 1, gap: 16 },
  search: { zIndex: 1 },
});
