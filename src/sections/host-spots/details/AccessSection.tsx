/*
 * Lays out the address search, the access instructions and the photos that go with them. It keeps
 * no state: the address look-up and the typed text live in details, while the stored spot gives
 * the search its starting text and the photos already there. A null address starts as empty text
 * and null photos as an empty list.
 */
import { StyleSheet, View } from 'react-native';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { Parent } from '@/data/schema/enumerations';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { LocationAutocomplete } from '@/ui/maps/LocationAutocomplete';
import { textUnderline } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { ACCESS } from '../helpTexts';
import { AddPhotos } from '../photo-upload/AddPhotos';
import { TextAnswer } from './DetailFields';
import type { Details } from './useDetails';

interface AccessSectionProps {
  /**
   * The search reports in two steps, first beginLookUp when a suggestion is chosen and then
   * choosePlace with the location. An address in the missing set shows the error below the search.
   */
  details: Details;
  spot: HostSpot;
  openSupport: () => void;
  /**
   * This flag and its setter reach AddPhotos through the rest spread. A prop added here and not
   * taken out in the signature would be passed on to AddPhotos as well.
   */
  loadingPhotos: boolean;
  setLoadingPhotos: (loading: boolean) => void;
}

/** Where the spot is, and how guests get in. */
export const AccessSection = ({ details, spot, openSupport, ...photos }: AccessSectionProps) => (
  <>
    <PageTitle>Location and access</PageTitle>
    <RegularP>Your exact location is not shared with guests until they are verified and booked</RegularP>
    <View style={styles.search}>
      <FieldLabel>Address*</FieldLabel>
      <LocationAutocomplete
        autocompleteRef={details.place.field}
        startText={spot.fullAddress ?? ''}
        placeholder="Search your address"
        withAddress
        onChoose={details.place.beginLookUp}
        setLocation={details.place.choosePlace}
      />
      <FieldErrorStatus text={details.missing.has('address') ? 'This field is required.' : undefined} />
    </View>
    <RegularP>
      Address not being recognized?{' '}
      <RegularP onPress={openSupport} style={textUnderline}>
        Contact support
      </RegularP>{' '}
      for help
    </RegularP>
    <TextAnswer
      details={details}
      field="instructions"
      title="Access instructions*"
      help={ACCESS}
      placeholder="Enter details here"
    />
    <MediumP>Photos for access instructions</MediumP>
    <RegularP>
      Add photos of view from street, parking, site map, etc. Photos are only shared with confirmed guests.
    </RegularP>
    <AddPhotos {...photos} spot={spot} parent={Parent.Access} spotPhotos={spot.accessPhotos ?? []} />
  </>
);

const styles = StyleSheet.create({
  // The suggestions lie over what follows.
  search: { zIndex: 1 },
});
